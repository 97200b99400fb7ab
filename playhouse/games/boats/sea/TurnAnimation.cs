using Playhouse.Gameplay;

namespace Playhouse.Games.Boats;

/// <summary>Plays the idle animation of a random member of a group.</summary>
public sealed class TurnAnimation : SoleComponent<TurnAnimation>
{
    /// <summary>The trigger that starts it.</summary>
    internal const string Idle = "Idle";

    /// <summary>The group: unless set, all below it that have a <see cref="TriggerSetter"/>.</summary>
    internal Animator[] _animator = [];

    private static readonly NameId _idle = Idle;

    protected override void OnWake() => Publish();

    protected override void OnStart()
    {
        if (_animator.Length == 0)
            _animator = [.. SceneObject.GetAllBelow<TriggerSetter>(Search.All).Select(setter => setter.Get<Animator>()!)];
    }

    /// <summary>Picks one that is awake: what sleeps far away couldn't pass its turn on.</summary>
    public void NextAnimation()
    {
        Animator? next = null;
        var awake = 0;
        foreach (var animator in _animator)
            if (animator.Alive() is { IsRunning: true } && Chance.Range(0, ++awake) == 0)
                next = animator;
        next?.Set(_idle);
    }
}
