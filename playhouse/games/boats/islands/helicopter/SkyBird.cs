namespace Playhouse.Games.Boats;

/// <summary>A bird in the sky. Once it has met the helicopter, it flies along for a while.</summary>
public sealed class SkyBird : FloatingSkyObject
{
    internal Transform _picture = null!;

    private const float CompanySeconds = 7;

    // Its place in company, from the helicopter.
    private const float Beside = 3.4f;
    private const float Above = 0.9f;

    /// <summary>The farthest from the middle of the picture: beyond it are the buttons.</summary>
    private const float Farthest = 6.4f;

    /// <summary>At less speed it doesn't turn round.</summary>
    private const float TurningSpeed = 0.8f;

    private HelicopterDrag? _friend;

    /// <summary>-1 to the left of the helicopter, 1 to its right.</summary>
    private float _side;

    private protected override Vector2 Goal =>
        _friend != null ? (Vector2)_friend.Transform.Position + (_side * Beside, Above) : base.Goal;

    protected override void OnFrame()
    {
        if (_friend != null && MathF.Abs(Goal.X - Camera.Main!.Transform.Position.X) > Farthest)
            _side = -_side;
        base.OnFrame();
        if (MathF.Abs(Body.Velocity.X) > TurningSpeed)
            _picture.Scale = new Vector3(MathF.Sign(Body.Velocity.X), 1, 1);
    }

    public override void Place(Vector2 home)
    {
        Leave();
        base.Place(home);
    }

    private protected override void Meet(HelicopterDrag helicopter, Contact contact)
    {
        CancelDelays();
        _friend = helicopter;
        _side = Transform.Position.X < helicopter.Transform.Position.X ? -1 : 1;
        Delay(Leave, CompanySeconds);
    }

    private void Leave()
    {
        CancelDelays();
        _friend = null;
    }
}
