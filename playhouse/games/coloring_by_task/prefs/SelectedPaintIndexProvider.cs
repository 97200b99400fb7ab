namespace Playhouse.Games.ColoringByTask;

/// <summary>The picture that something in the row stands for.</summary>
internal sealed class SelectedPaintIndexProvider : Component, IPaintIndexProvider
{
    internal SelectCollection _selectCollection = null!;

    public int GetCollectionIndex() => _selectCollection.SelectedCollection;

    public int GetPaintIndex() => _selectCollection.SelectedPaint;
}
