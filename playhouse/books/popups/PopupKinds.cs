namespace Playhouse.Books;

/// <summary>The games that a scene over a page can hold, by the names in its record.</summary>
internal static class PopupKinds
{
    /// <summary>Null for a name that there isn't.</summary>
    public static BasePopup? Make(string kind) => kind switch
    {
        "custom" => new CustomPopup(),
        "maze" => new MazePopup(),
        "match_game" => new MatchGamePopup(),
        "pipe" => new PipePopup(),
        "jigsaw" => new JigsawPopup(),
        _ => null,
    };
}
