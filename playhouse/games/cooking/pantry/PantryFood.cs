using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>A food that lies ready and leaps into its vessel.</summary>
internal sealed class PantryFood : Component, IPositionSetter
{
    internal CafeId _taste;

    /// <summary>Holds what has fallen in, between the far side of the vessel and the near one.</summary>
    internal SceneObject _vessel = null!;

    /// <summary>Place in the world where the food bounces off when there is no room.</summary>
    internal Vector2 _lid;

    /// <summary>Scale of food inside the vessel.</summary>
    internal float _sizeInside;
    internal Figure _figure = null!;
    internal SortingGroup _group = null!;
    internal Draggable _draggable = null!;

    /// <summary>Permits while fingers can take the food.</summary>
    internal DefaultFilter _isReady = null!;
    internal readonly SceneEvent _landed = new();

    private const float LeapTime = 0.6f;
    private const float HopTime = 0.45f;

    /// <summary>Y that all leaps reach, so that the food clears the rim.</summary>
    private const float Top = 3.8f;

    private SceneObject _pantry = null!;
    private Vector2 _place;

    public void LieAt(Vector2 place)
    {
        (_pantry, _place) = (SceneObject.Parent!, place);
        Transform.Position = place;
        _isReady.SetState(true);
    }

    /// <summary>Leaps into the vessel.</summary>
    /// <param name="position">Landing place in the vessel, in the world.</param>
    public void SetPosition(Vector2 position)
    {
        Leave();
        var height = HeightOf(Transform.Position, position, Top);
        Transform.JumpTo(position, height, 1, LeapTime).OnDone(Land);
        Transform.ScaleTo(_sizeInside, LeapTime);
        Delay(FallIn, LeapTime * (0.5f + (position.Y - Transform.Position.Y) / (8 * height)));
        Content.Sound("fruit-jump").PlayOnce();
    }

    /// <summary>Bounces off the full or closed vessel, back to its place.</summary>
    public void HopBack()
    {
        Leave();
        new Sequence().BoundTo(this)
            .Append(Transform.JumpTo(_lid, HeightOf(Transform.Position, _lid, Top), 1, HopTime))
            .Call(static () => Content.Sound("fruit-back").PlayOnce())
            .Append(Transform.JumpTo(_place, HeightOf(_lid, _place, Top), 1, HopTime))
            .Call(LieDown);
    }

    /// <summary>Flies out of the vessel again in a high arc, and is gone.</summary>
    public void FlyOut(Vector2 goal, float seconds)
    {
        SceneObject.SetParent(_pantry);
        _group.Order = FoodFactory.Order;
        Transform.ScaleTo(1, seconds / 3);
        Transform.TurnBy(-720, seconds);
        Transform.JumpTo(goal, HeightOf(Transform.Position, goal, Top + 1), 1, seconds).OnDone(() => SceneObject.Destroy());
    }

    /// <summary>Height of a jump whose arc reaches up to a given y.</summary>
    private static float HeightOf(Vector2 from, Vector2 to, float top)
    {
        var (rise, least) = (MathF.Abs(to.Y - from.Y), MathF.Max(from.Y, to.Y) + 0.3f);
        var middle = MathF.Max(top, least) - (from.Y + to.Y) / 2;
        return (middle + MathF.Sqrt(middle * middle - rise * rise / 4)) / 2;
    }

    private void Leave()
    {
        _isReady.SetState(false);
        _draggable.Stay();
        _figure.Show("mouth.laugh");
    }

    private void FallIn()
    {
        SceneObject.SetParent(_vessel);
        _group.Order = 0;
    }

    private void Land()
    {
        Content.Sound("fruit-land").PlayOnce();
        _landed.Raise();
    }

    private void LieDown()
    {
        _figure.Show("mouth.smile");
        _isReady.SetState(true);
    }
}
