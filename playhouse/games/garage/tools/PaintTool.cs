namespace Playhouse.Games.Garage;

/// <summary>A tool on the rail of the paint department. Of all beside it, the chosen one leans before a bright mark.</summary>
public abstract class PaintTool : Component, IObserver
{
    /// <summary>Whether the driver may react to what this tool does to him.</summary>
    internal bool canPlayAnimationOfHero = true;
    internal string paintToolName = "";
    internal SoundClip? audioClip;
    internal SpriteRenderer selection = null!;
    internal Transform tool = null!;
    internal Color _active = new(0.99215686f, 1, 0.4627451f);
    internal Color _deactive = new(0.31764707f, 0.3019608f, 0.5529412f);

    private const float Lean = 30;
    private const int BeforeItsNeighbors = 1;

    /// <summary>Tools only work in the paint department.</summary>
    protected static bool IsInPaintDepartment => GarageNavigation.instance is not { CurrentDepartmentIndex: > 0 };

    public virtual void Reset() => Show(_deactive, angle: 0, order: 0);

    public void Notify() => Reset();

    protected void Choose()
    {
        foreach (var other in SceneObject.Parent!.GetAllBelow<IObserver>(Search.All))
            other.Notify();
        Show(_active, Lean, BeforeItsNeighbors);
    }

    private void Show(Color mark, float angle, int order)
    {
        Get<SortingGroup>()?.Order = order;
        selection.Color = mark;
        selection.Transform.LocalAngles = tool.LocalAngles = (0, 0, angle);
    }
}
