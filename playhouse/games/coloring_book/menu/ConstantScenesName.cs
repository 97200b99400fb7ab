namespace Playhouse.Games.ColoringBook;

/// <summary>The keys of the book's scenes.</summary>
internal static class ConstantScenesName
{
    /// <summary>The choice of sections and their pages.</summary>
    public const string mainMenuName = "ColoringMenu";

    /// <summary>The paper with its tools.</summary>
    public const string coloringSceneName = "PaintPicture";
}
