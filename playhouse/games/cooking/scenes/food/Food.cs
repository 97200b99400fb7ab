using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>Something to cook with. It lies ready, jumps into a vessel, and hops back when it isn't taken.</summary>
internal sealed class Food : Component
{
    internal CafeId _taste;
    internal FoodVessel _vessel = null!;
    internal Carriable _hold = null!;
    internal SortingGroup _sorting = null!;
    internal IngredientsPositionSetter _landing = null!;

    /// <summary>It has left its place, and is on its way.</summary>
    internal readonly SceneEvent _jumped = new();

    /// <summary>It is back in its place.</summary>
    internal readonly SceneEvent _cameBack = new();

    private const float JumpHeight = 2.2f;
    private const float JumpTime = 0.42f;

    private SceneObject _row = null!;
    private Vector3 _home;
    private Vector3 _size;
    private int _order;

    /// <summary>It lies in its place, or in the child's hand.</summary>
    public bool IsReady { get; private set; } = true;

    /// <summary>Before it is seen.</summary>
    public void LieAt(SceneObject row, Vector2 place)
    {
        _row = row;
        _home = place;
        _order = _sorting.Order;
        _size = Transform.Scale;
        SceneObject.SetParent(row);
        Transform.LocalPosition = place;
    }

    public void DropAt(Vector2 finger)
    {
        if (_vessel.Catches(finger))
            JumpIn();
    }

    public void JumpIn()
    {
        if (!IsReady)
            return;
        IsReady = false;
        _hold.Stay();
        _hold.Enabled = false;
        Show("mouth.laugh");
        Content.Sound("fruit-jump").PlayOnce();
        Tweens.Kill(Transform);
        Transform.Scale = _size;
        Transform.ScaleTo(_size * _vessel._foodScale, JumpTime);
        Transform.TurnBy(Transform.Position.X > _vessel.Mouth.X ? 360 : -360, JumpTime);
        Transform.JumpTo(_vessel.Mouth, JumpHeight, count: 1, JumpTime).OnDone(FallIn);
        _jumped.Raise();
    }

    /// <summary>Out of the vessel again, into its place.</summary>
    public void HopBack()
    {
        Leave();
        Content.Sound("fruit-back").PlayOnce();
        Transform.ScaleTo(_size, JumpTime);
        Transform.JumpLocalTo(_home, JumpHeight, count: 1, JumpTime).OnDone(() =>
        {
            IsReady = _hold.Enabled = true;
            Show("mouth.smile");
            _cameBack.Raise();
        });
    }

    /// <summary>Far away out of the vessel, past the lower edge of the picture.</summary>
    public void FlyAway(float x)
    {
        Leave();
        Transform.TurnBy(-540, 0.9f);
        Transform.JumpTo((x, -7), height: 3, count: 1, seconds: 0.9f).OnDone(SceneObject.Destroy);
    }

    private void FallIn()
    {
        SceneObject.SetParent(_vessel._inside);
        _sorting.Order = 0;
        _landing.SetPosition();
    }

    private void Leave()
    {
        Tweens.Kill(Transform);
        SceneObject.SetParent(_row);
        _sorting.Order = _order;
    }

    private void Show(string variant) => Get<Figure>()!.Show(variant);
}
