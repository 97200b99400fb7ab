using Playhouse.Games.Garage;

namespace Playhouse.Games.Cars;

/// <summary>A wheel to be carried to one of the car's wheels, which then looks like it.</summary>
public sealed class DraggableWheel : DraggablePart
{
    internal string wheelKey = "";

    /// <summary>The key of its own template, from which its platform makes the next one.</summary>
    internal string wheelReference = "";

    /// <summary>It is a ski.</summary>
    internal bool isSkiing;

    /// <summary>How much larger than usual the car's wheel becomes.</summary>
    internal float percentOfScale = 0.3f;

    /// <summary>How much farther from its middle a caterpillar's belt runs around it.</summary>
    internal float visualPercentOfScale;

    /// <summary>On narrow screens it takes <see cref="_scale"/> and <see cref="_yPos"/> by itself.</summary>
    internal bool _canChangeScale;
    internal float _scale = 1;
    internal float _yPos = 0.7f;

    private const float Reach = 1;
    private const float ScaleSeconds = 0.3f;
    private const float LevelSeconds = 0.5f;
    private const float BelowPicture = -9;
    private const int CarriedOrder = 10;

    private readonly Collider[] _near = new Collider[32];
    private WheelPlatform? _wheelPlatform;
    private WheelDropCell? _currentDropCell;
    private Vector3 _startScale;

    protected override void OnStart()
    {
        _wheelPlatform = SceneObject.GetAbove<WheelPlatform>();
        ChangeWheelScale(_canChangeScale, ignoreScreenType: false);
    }

    public void ChangeWheelScale(bool canChange, bool ignoreScreenType)
    {
        if (!canChange || !(ignoreScreenType || ScreenController.instance is { ScreenType: Shell.ScreenType.Type4x3 }))
            return;
        Transform.Scale = new Vector3(_scale, _scale, _scale);
        Transform.LocalPosition = (0, _yPos);
    }

    /// <summary>It becomes as large as the wheel over which it hovers.</summary>
    public void OnDropCellEnter(Vector3 scale) => Transform.ScaleTo(scale, ScaleSeconds);

    private protected override void Take(PointerEvent pointer)
    {
        _startScale = Transform.WorldScale;
        _wheelPlatform?.CreateNewWheel(Transform, wheelReference);
        if (isSkiing)
        {
            Get<SortingGroup>()?.Order = CarriedOrder;
            Transform.TurnTo(0, LevelSeconds);
            return;
        }
        Get<SpriteRenderer>()!.Order = CarriedOrder;
        if (SceneObject.GetBelow<SpinWheel>() != null)
            SceneObject.Child(0).Get<SpriteRenderer>()?.Order = CarriedOrder + 1;
    }

    private protected override void Carry(Vector3 place) => Hover(FindDropCell(place));

    private protected override void Release(Vector3 place)
    {
        if (FindDropCell(place) is not { } cell)
        {
            DropDown();
            return;
        }
        Hover(cell);
        _currentDropCell = null;
        cell.OnDrop(Transform, wheelKey);
        Get<Sound>()?.PlaySound();
        HeroAnimation.instance?.PlayAnimOnPaste();
    }

    private protected override void DropDown()
    {
        Hover(null);
        Fly(BelowPicture);
    }

    private void Hover(WheelDropCell? cell)
    {
        if (cell == _currentDropCell)
            return;
        _currentDropCell?.OnWheelExit();
        _currentDropCell = cell;
        cell?.OnWheelEnter();
        OnDropCellEnter(cell?.Transform.WorldScale ?? _startScale);
    }

    /// <summary>The nearest one, as a large wheel can reach two.</summary>
    private WheelDropCell? FindDropCell(Vector2 place)
    {
        WheelDropCell? nearest = null;
        foreach (var collider in _near.AsSpan(0, ColliderQuery.Overlap(place, Reach, _near)))
            if (collider.Get<WheelDropCell>() is { } cell && (nearest == null || DistanceTo(cell) < DistanceTo(nearest)))
                nearest = cell;
        return nearest;

        float DistanceTo(WheelDropCell cell) => Vector2.Distance(place, cell.Transform.Position);
    }
}
