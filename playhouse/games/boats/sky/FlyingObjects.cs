namespace Playhouse.Games.Boats;

/// <summary>Something that flies by and answers a touch. It is hidden while an island is open.</summary>
public sealed class FlyingObjects : OpenSeaObject
{
    /// <summary>Plays only while it answers a touch.</summary>
    internal Animator _secondaryAnimator = null!;

    /// <summary>Where it is touched.</summary>
    internal Collider _triggerCollider = null!;

    /// <summary>The state of the second animator that answers.</summary>
    internal const string Answering = "answers";

    private static readonly NameId _answering = Answering;

    private Animator _animator = null!;
    private Collider? _collider2D;
    private Coroutine? _answer;

    protected override void OnStart()
    {
        _animator = Get<Animator>()!;
        _collider2D = SceneObject.Parent?.GetAbove<Collider>();
        base.OnStart();
    }

    protected override void Leave() => DisableObject();

    protected override void Return() => EnableObject();

    public void DisableObject()
    {
        _animator.Reset();
        ResetFlying();
        _collider2D?.Enabled = false;
        SceneObject.Active = false;
    }

    public void EnableObject()
    {
        SceneObject.Active = true;
        _collider2D?.Enabled = true;
    }

    /// <summary>Plays the answer to a touch, from its start each time.</summary>
    public void Answer()
    {
        _secondaryAnimator.Enabled = true;
        _secondaryAnimator.PlayFrom(_answering, 0, blend: 0.06f);
        _answer?.Stop();
        _answer = StartCoroutine(EndAnswer());
    }

    /// <summary>Ends the answer, so that it can be touched again.</summary>
    public void ResetFlying()
    {
        EnableCollider();
        DisableSecondaryAnimator();
    }

    public void EnableCollider() => _triggerCollider.Enabled = true;

    public void DisableSecondaryAnimator()
    {
        _secondaryAnimator.Reset();
        _secondaryAnimator.Enabled = false;
    }

    private IEnumerator<Wait> EndAnswer()
    {
        yield return Wait.Until(() => !_secondaryAnimator.IsIn(_answering));
        ResetFlying();
    }
}
