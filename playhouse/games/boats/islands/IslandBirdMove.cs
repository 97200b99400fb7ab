namespace Playhouse.Games.Boats;

/// <summary>A bird that flies to its island when it is told to, and away behind it.</summary>
public sealed class IslandBirdMove : Component
{
    internal Transform target = null!;

    /// <summary>Units a second.</summary>
    internal float movementSpeed = 5;

    /// <summary>Seconds until it is out of sight.</summary>
    internal float _hideDuration = 5;

    /// <summary>Switched on one after the other as it sets off.</summary>
    internal Animator[] Animators = [];

    /// <summary>It is out of sight.</summary>
    internal readonly SceneEvent _onHidden = new();

    private const float AnimatorInterval = 0.17f;
    private const float ArrivalDistance = 0.02f;

    private static readonly Vector3 _away = (40, 15, 0);

    /// <summary>Its animators still wait for its first flight.</summary>
    private bool isAnimated = true;

    public bool isFly { get; set; }

    protected override void OnStep()
    {
        if (!isFly)
            return;
        if (isAnimated)
        {
            isAnimated = false;
            StartCoroutine(EnableAnimators());
        }
        Transform.Position = Calc.MoveTowards(Transform.Position, target.Position, movementSpeed * Clock.FrameTime);
        if (target.Position.X - Transform.Position.X > ArrivalDistance)
            return;
        isFly = false;
        Transform.MoveTo((target.Position + _away) with { Z = 0 }, _hideDuration).InSteps().BoundTo(this).OnDone(_onHidden.Raise);
    }

    private IEnumerator<Wait> EnableAnimators()
    {
        for (var i = Animators.Length - 1; i >= 0; i--)
        {
            Animators[i].Enabled = true;
            yield return Wait.Seconds(AnimatorInterval);
        }
    }
}
