namespace Playhouse.Games.MagicSchool;

/// <summary>The strip of elements that the child has earned, along the picture's lower edge.</summary>
internal static class PanelTemplate
{
    public static SceneObject Make()
    {
        var panel = new SceneObject("Panel");
        var handle = panel.Add("Handle", at: (-8.5f, -5));
        var elements = Array.ConvertAll(Enum.GetValues<FoodName>()[1..], food => new Food { _food = food });
        foreach (var element in elements)
            panel.Add(element.GetUniqueName(), at: ((int)element._food * 2 - 9, -5), element);
        panel.Add(new ScrollMenuDragManager { _handleArrow = handle.Transform, scrollElements = elements });
        return panel;
    }

    private sealed class Food : BaseElement
    {
        internal FoodName _food;

        public override string GetGameName() => "Food";

        public override string GetElementName() => $"{_food}";

        public override int GetGameID() => (int)GameType.Food;

        public override int GetElementID() => (int)_food;
    }
}
