namespace Playhouse.Games.MagicSchool;

/// <summary>The strip of elements that the child has earned, along the picture's lower edge.</summary>
internal static class PanelTemplate
{
    public static SceneObject Make()
    {
        var panel = new SceneObject("Panel");
        var handle = panel.Add("Handle", at: (-8.5f, -5));
        panel.Add(new ScrollMenuDragManager { _handleArrow = handle.Transform });
        return panel;
    }
}
