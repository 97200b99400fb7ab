using Director;
using Playhouse.Gameplay;
using Playhouse.Games.Planes;
using Playhouse.Games.Vehicles;
using EatenThing = Playhouse.Games.Planes.Eatable;

namespace Playhouse.Tests.Games.Planes;

/// <summary>How things answer fingers and the plane, and what they let the pilot do.</summary>
public sealed class ReactionTests : IDisposable
{
    private readonly TestHost _host = new();
    private readonly Driver _child = new();
    private readonly List<HeroAnimationType> _reactions = [];
    private readonly Collider _plane = new CircleCollider();

    public ReactionTests()
    {
        _host.Root.Add("Camera", new Camera());
        _host.Root.Add("Plane", at: (0, 50), _plane).Tag = ConstantsPlanes.player;
        Signals.Get<HeroAnimationSignal>().AddListener(_reactions.Add);
    }

    public void Dispose() => _host.Dispose();

    [Fact]
    public void Touches_pause_for_a_while_but_the_plane_always_counts()
    {
        var toy = new PlayingHeroAndObjectAnimationByTouchAndTrigger
        {
            delayTouching = 2,
            heroAnimationReaction = new HeroAnimationToObject(HeroAnimationType.Laugh),
        };
        Add(toy);
        var other = new CircleCollider();
        _host.Root.Add("Other", at: (6, 0), other);

        Tap();
        Tap();
        Assert.Equal([HeroAnimationType.Laugh], _reactions);
        toy.OnTriggerEnter(_plane);
        toy.OnTriggerEnter(_plane);
        toy.OnTriggerEnter(other);
        Assert.Equal(3, _reactions.Count);
        _host.Play(2.1f);
        Tap();
        Assert.Equal(4, _reactions.Count);
    }

    [Fact]
    public void A_late_reaction_comes_though_its_thing_is_gone()
    {
        var reaction = new HeroAnimationToObject(HeroAnimationType.Clash, Delay: 0.5f);
        var thing = new PlayingHeroAnimationByTrigger { _heroAnimationReaction = reaction };
        Add(thing);
        thing.OnTriggerEnter(_plane);
        thing.SceneObject.Active = false;
        _host.Play(0.4f);
        Assert.Empty(_reactions);
        _host.Play(0.2f);
        Assert.Equal([HeroAnimationType.Clash], _reactions);
    }

    [Fact]
    public void The_pilot_nibbles_twice_a_second_at_most()
    {
        var snack = new EatingObjectByTrigger { _heroAnimationReaction = new HeroAnimationToObject(HeroAnimationType.Happy) };
        Add(snack);
        snack.OnClickEvent();
        snack.OnClickEvent();
        Assert.Single(_reactions);
        _host.Play(0.6f);
        snack.OnClickEvent();
        Assert.Equal(2, _reactions.Count);
    }

    [Theory]
    [InlineData(InteractionType.ByTap, "A B C A")]
    [InlineData(InteractionType.ByPlane, "idle idle idle idle")]
    public void Each_tap_takes_the_next_bite_unless_only_the_plane_may(InteractionType by, string states)
    {
        var animator = new Animator(AnimatorMachine.Reactions("idle", "A", "B", "C"));
        Add(animator, new EatenThing { _interactionType = by, _stateMachine = animator, _stateTriggers = ["A", "B", "C"] });
        var seen = new List<string>();
        for (var i = 0; i < 4; i++)
        {
            Tap();
            seen.Add(animator.Current.StateName);
        }
        Assert.Equal(states, string.Join(' ', seen));
    }

    private void Add(params Component[] components)
    {
        var thing = _host.Root.Add("Thing", new CircleCollider { Radius = 1 });
        foreach (var component in components)
            thing.Add(component);
        _host.Frame();
    }

    private void Tap()
    {
        _child.Tap((960, 540));
        _host.Play(0.1f);
    }
}
