namespace Playhouse.Games.ColoringByTask;

/// <summary>Tells which picture is meant.</summary>
internal interface IPaintIndexProvider
{
    int GetCollectionIndex();

    /// <summary>Index of the picture in its collection.</summary>
    int GetPaintIndex();
}
