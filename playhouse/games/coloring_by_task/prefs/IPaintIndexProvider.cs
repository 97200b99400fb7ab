namespace Playhouse.Games.ColoringByTask;

/// <summary>Tells which picture is meant.</summary>
internal interface IPaintIndexProvider
{
    int GetCollectionIndex();

    /// <summary>Within its collection.</summary>
    int GetPaintIndex();
}
