namespace Playhouse.Games.Boats;

/// <summary>Something that flies by and answers a touch. It is hidden while an island is open.</summary>
public sealed class FlyingObjects : OpenSeaObject
{
    /// <summary>The animator's state that answers a touch.</summary>
    internal const string Answering = "answers";

    private static readonly NameId _answering = Answering;

    private Animator _animator = null!;

    protected override void OnStart()
    {
        _animator = Get<Animator>()!;
        base.OnStart();
    }

    protected override void Leave() => DisableObject();

    protected override void Return() => EnableObject();

    public void DisableObject()
    {
        ResetFlying();
        SceneObject.Active = false;
    }

    public void EnableObject() => SceneObject.Active = true;

    /// <summary>Plays the answer to a touch, from its start each time.</summary>
    public void Answer() => _animator.PlayFrom(_answering, 0, blend: 0.06f);

    /// <summary>Ends the answer, and begins the flight anew.</summary>
    public void ResetFlying() => _animator.Reset();
}
