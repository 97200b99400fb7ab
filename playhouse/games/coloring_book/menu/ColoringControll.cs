namespace Playhouse.Games.ColoringBook;

/// <summary>Shows and hides what belongs to the row of sections but stands elsewhere.</summary>
internal sealed class ColoringControll : Component
{
    internal SceneObject[] backgrounds = [];

    public void SetActiveUi(bool isActive)
    {
        foreach (var background in backgrounds)
            background.Active = isActive;
    }
}
