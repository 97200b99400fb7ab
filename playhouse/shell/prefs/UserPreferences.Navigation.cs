namespace Playhouse.Shell;

// Where the child is and came from. It outlives scenes, but not the run.
public sealed partial class UserPreferences
{
    private static readonly PerRun<int> _menuId = new(() => 9);
    private static readonly PerRun<int> _coloringMenuId = new();
    private static readonly PerRun<float> _lastScrollPosition = new();
    private static readonly PerRun<float> _lastItemPosition = new();

    /// <summary>The island at which the menu opens.</summary>
    public static int Q7MenuScrollCurrentId { get => _menuId.Value; set => _menuId.Value = value; }

    public static int ColoringMenuScrollCurrentId { get => _coloringMenuId.Value; set => _coloringMenuId.Value = value; }

    /// <summary>The x of a game's scrolled content when something in it was chosen.</summary>
    public static float LastScrollPositionInGame { get => _lastScrollPosition.Value; set => _lastScrollPosition.Value = value; }

    /// <summary>The x in the world of what was chosen.</summary>
    public static float LastItemPositionInGame { get => _lastItemPosition.Value; set => _lastItemPosition.Value = value; }

    /// <summary>The x of each layer of a choice of vehicles.</summary>
    public float[]? LastOffsetContentsPosition { get; set; }

    /// <summary>A game clears it on its way home: then the menu's camera draws back from the island.</summary>
    public bool IsFromMainMenu { get; set; } = true;

    /// <summary>The wheel has not yet presented itself.</summary>
    public bool IsInitialScrollNeed { get; set; } = true;

    /// <summary>The island at which the wheel first stops is chosen.</summary>
    public bool IsInitialScrollItemSet { get; set; }

    /// <summary>The scene that opens was entered from the menu.</summary>
    public bool IsPreviousSceneMenu { get; set; } = true;

    /// <summary>The track that was chosen on the map of the cars.</summary>
    public Template? currentGameLocation { get; set; }

    public Template? currentGameLocationBackground { get; set; }

    /// <summary>What events call that track.</summary>
    public string? currentGameLocationKey { get; set; }

    /// <summary>The boat is on its run.</summary>
    public bool onMove { get; set; }
}
