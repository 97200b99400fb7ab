namespace Playhouse.Games.MagicSchool;

/// <summary>How an element that is out of the panel gets to the raccoon.</summary>
public enum SelectedElementState
{
    /// <summary>No element is out of the panel.</summary>
    End = 0,

    /// <summary>A finger carries it.</summary>
    Drag = 1,

    /// <summary>It flies by itself.</summary>
    Move = 2,
}
