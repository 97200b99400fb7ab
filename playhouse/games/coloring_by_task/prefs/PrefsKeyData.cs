namespace Playhouse.Games.ColoringByTask;

/// <summary>The names under which this game remembers things.</summary>
internal static class PrefsKeyData
{
    /// <summary>Index of the collection that was played last.</summary>
    public static PrefsKeySelector Collection => new("coloring_by_task_collection");

    /// <summary>Index of the picture in that collection.</summary>
    public static PrefsKeySelector Picture => new("coloring_by_task_picture");

    /// <summary>For each picture, whether it has been painted to its end.</summary>
    public static PrefsKeySelector Painted => new("coloring_by_task_painted_{0}");

    /// <summary>Index of the way to play.</summary>
    public static PrefsKeySelector Strategy => new("selected_id_strategy");

    /// <summary>For each way to play, whether the child has seen how it goes.</summary>
    public static PrefsKeySelector Tutorial => new("coloring_by_task_tutorial");

    /// <summary>How far the row of pictures was scrolled.</summary>
    public static PrefsKeySelector ScrollPosition => new("coloring_by_task_scroll");

    /// <summary>Whether a child has ever moved the row.</summary>
    public static PrefsKeySelector Scrolled => new("coloring_by_task_scrolled");
}
