namespace Playhouse.Games.Cars;

/// <summary>Santa flies along. He keeps a fast car company for a while, then goes his own way up into the sky.</summary>
public sealed partial class SantaController : Component, ITriggerEnter
{
    internal float speed;

    /// <summary>The factor of his speed after a tap.</summary>
    internal float maxSpeed = 20;

    /// <summary>The share of the way to his place beside the car that he makes up in a second.</summary>
    internal const float FollowShare = 1.5f;

    private const float FollowedSpeed = 5;
    private const float LongestWay = 100;
    private const float SecondsTogether = 12;

    private static readonly NameId Tap = "Tap";
    private static readonly NameId Id = "IdTap";

    private Animator _santaAnimator = null!;
    private Coroutine? _followPlayer;
    private Coroutine? _switchAnim;
    private float startXPos;
    private bool _isUnderWay;

    private static CarWheel? Car => CarWheel.instance;

    protected override void OnEnable()
    {
        yPos = 0;
        ListenUntilDisabled(EndOfRace.DisableComponents, StopFollow);
    }

    protected override void OnStart()
    {
        _minSpeed = speed;
        _santaAnimator = Get<Animator>()!;
    }

    protected override void OnDisable()
    {
        if (_followPlayer != null && FollowPoint.instance is { } point)
            point.isTaken = false;
    }

    public void OnTriggerEnter(Collider other)
    {
        if (other.SceneObject.Tag == ConstantsCars.Car)
            PlayRandomAnim();
    }

    /// <summary>Sets him off: beside a fast car, otherwise by himself. He stays away while another Santa flies beside the car.</summary>
    public void EnableSanta()
    {
        // The car may come by again.
        if (_isUnderWay)
            return;
        if (FollowPoint.instance is { isTaken: true })
        {
            SceneObject.Active = Enabled = false;
            return;
        }
        _isUnderWay = true;
        startXPos = MathF.Abs(Transform.Position.X);
        SceneObject.SetParent(Scenes.Active.Root);
        _santaAnimator.Enabled = true;
        if (Car is { rb2d.Velocity.X: > FollowedSpeed } && FollowPoint.instance is { } point)
        {
            _followPlayer = StartCoroutine(MoveToPlayer(point));
            _switchAnim = StartCoroutine(SwitchAnimation());
        }
        else
        {
            StartCoroutine(MoveSanta());
        }
    }

    /// <summary>Ends his flight beside the car: he flies home.</summary>
    public void StopFollow()
    {
        if (_followPlayer == null)
            return;
        _followPlayer.Stop();
        _followPlayer = null;
        _switchAnim?.Stop();
        FollowPoint.instance?.isTaken = false;
        StartCoroutine(FlyHome());
    }

    private IEnumerator<Wait> MoveToPlayer(FollowPoint point)
    {
        point.isTaken = true;
        // He also moves in the step in which he takes his leave.
        do
        {
            yield return Wait.NextStep;
            var way = (point.followPoint.Position - Transform.Position) * Calc.Clamp01(FollowShare * Clock.FrameTime);
            _pace = way.X / Clock.FrameTime;
            Transform.Position += way;
        }
        while (Car is { } car && car.rb2d.Velocity.X > FollowedSpeed && Way <= LongestWay);
        StopFollow();
    }

    private IEnumerator<Wait> SwitchAnimation()
    {
        Wave();
        yield return Wait.Seconds(SecondsTogether);
        Wave();
        StopFollow();
    }

    private void Wave()
    {
        _santaAnimator.Set(Id, 0);
        _santaAnimator.Set(Tap);
    }
}
