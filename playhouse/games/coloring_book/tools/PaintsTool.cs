namespace Playhouse.Games.ColoringBook;

/// <summary>The items of a strip, of which one is chosen.</summary>
internal abstract class PaintsTool<T> : TypeOfTools where T : PaletteItem
{
    internal ArrangementObjects paintingObjectsContainer = null!;

    /// <summary>Raised when another item was chosen, and the line is set to it.</summary>
    internal readonly SceneEvent onChangePaints = new();

    internal T[] paintsObjects = [];

    public int ChosenId { get; private set; }

    protected override void OnWake()
    {
        InitObjects();
        for (var i = 0; i < paintsObjects.Length; i++)
            paintsObjects[i].Id = i;
    }

    public void InitObjects() => paintsObjects = [.. paintingObjectsContainer.childs.Select(child => child.Get<T>()!)];

    /// <summary>The item at an index, even if the strip has not been shown yet.</summary>
    public T ItemAt(int index) => paintingObjectsContainer.childs[index].Get<T>()!;

    protected void Choose(int index)
    {
        ChosenId = index;
        for (var i = 0; i < paintsObjects.Length; i++)
            paintsObjects[i].OnToggleChange(i == index);
        onChangePaints.Raise();
    }
}
