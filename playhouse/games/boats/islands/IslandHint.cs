using Playhouse.Gameplay;

namespace Playhouse.Games.Boats;

/// <summary>
/// Shows a child who rests on an island what to play with, another thing each time. The button that leads on comes only after some play.
/// </summary>
internal sealed class IslandHint : Hints<Transform>
{
    internal HintHand _hand = null!;
    internal Transform _wayOn = null!;

    /// <summary>Seconds for which it shows one thing.</summary>
    internal const float ShownTime = 7;

    // Seconds.
    private const float PlayTime = 45;
    private const float CarryTime = 1.4f;

    /// <summary>Toys need no help: only after so many taps the hand shows that there is something else.</summary>
    private const int TapsOnToys = 10;

    /// <summary>
    /// How far the hand keeps from the middle of the corner's button, in pixels: otherwise the picture's edge would cut it.
    /// </summary>
    private static readonly Vector2 _intoPicture = (-55, -10);

    /// <summary>Leads through the open island's game. Null where there are only toys.</summary>
    private IslandHintProvider? _provider;

    /// <summary>What answers a finger, or hands something out.</summary>
    private Component[] _toys = [];
    private Transform? _thing;
    private int _turn;
    private float _openedTime;

    // Of the game, when it was last looked at.
    private int _done;
    private int _ends;

    /// <summary>The way on is to be shown next.</summary>
    private bool _leadsOn;
    private float _shownTime;

    protected override bool KnowsStep => _turn > 0;

    /// <summary>It carries a toy, or plays the island's game.</summary>
    protected override bool IsFingerAtWork => TouchSystem.instance?.Holds(finger: 0) == true || _provider is { IsFingerAtWork: true };

    protected override void OnWake() => _newcomerPause = 3.5f;

    protected override void OnStart() => ListenUntilDestroyed(Island.onOpenAction, Explore);

    protected override void OnLateFrame()
    {
        if (_provider == null || Island.opened == null)
            return;
        if (_provider.IsHoldEnough)
            ExcuseTouch();
        var (done, ends) = (_provider.Done, _provider.Ends);
        if (done > _done)
            Continue();
        if (ends > _ends)
            LeadOn();
        (_done, _ends) = (done, ends);
    }

    protected override Transform? NextTarget()
    {
        if (Island.opened == null || Island.IsChanging)
            return null;
        if (_thing is { SceneObject.ActiveInTree: true } && Clock.Time - _shownTime < ShownTime)
            return _thing;
        _shownTime = Clock.Time;
        return _thing = Next();
    }

    protected override void Show(Transform thing)
    {
        if (thing == _wayOn)
            _hand.Tap(((HandTarget)thing).Shifted(_intoPicture));
        else if (_provider != null)
            _provider.Show(_hand);
        else if (thing.Get<ObjectDrag>() is { } toy)
            _hand.Drag(thing, GoalOf(toy), CarryTime);
        else
            _hand.Tap(thing);
    }

    protected override void Hide()
    {
        _hand.Hide();
        _thing = null;
    }

    private static Transform? ThingOf(Component toy) => toy switch
    {
        ObjectOnShelf or GenerationObjects => toy.SceneObject.GetBelow<ObjectDrag>()?.Transform,
        PinataController pinata => pinata._pinataToy.Transform,
        // The whole present, of which it is a part.
        GiftBoxOpen => toy.SceneObject.ActiveInTree ? toy.Transform.Parent : null,
        _ => toy.Transform,
    };

    /// <summary>A place that waits for it, or else the raccoon's mouth or the boat.</summary>
    private static Transform GoalOf(ObjectDrag toy)
    {
        foreach (var place in Island.opened!.SceneObject.GetAllBelow<DropToIsland>())
            if (place._droppalbe && place.HasRoomFor(toy))
                return place.Transform;
        return toy.IsEatable && HeroEat.instance is { } hero ? hero.mouthPosition : BoatDrag.instance!.Transform;
    }

    private void Explore()
    {
        _provider = Island.opened!.SceneObject.GetBelow<IslandHintProvider>(Search.All);
        _toys = Island.opened!.SceneObject.GetAllBelow<Component>(Search.All)
            .Where(static toy => toy is GiftBoxOpen or GiftToyOpen or PinataController or ObjectOnShelf or GenerationObjects)
            .ToArray().Shuffle();
        _turn = 0;
        _thing = null;
        _openedTime = Clock.Time;
        (_done, _ends) = (_provider?.Done ?? 0, _provider?.Ends ?? 0);
        _leadsOn = false;
        _missesBeforeHelp = _provider == null ? TapsOnToys : MissCounter.Many;
        ReportActivity();
    }

    /// <summary>Also a child who plays the same game again and again is shown after each feast that there is more.</summary>
    private void LeadOn()
    {
        _leadsOn = true;
        CallForHelp();
    }

    private void Continue()
    {
        _leadsOn = false;
        _thing = null;
        ReportSuccess();
    }

    private Transform? Next()
    {
        var step = _provider?.Next();
        if (_provider != null && step == null)
            return null;
        if (_leadsOn)
        {
            _leadsOn = false;
            return _wayOn;
        }
        _turn++;
        // Every other time, once the child has had its play. Whoever has begun a game isn't led away before its end.
        return _turn % 2 == 0 && Clock.Time - _openedTime > PlayTime && _done == 0 ? _wayOn : step ?? NextToy();
    }

    private Transform? NextToy()
    {
        for (var i = 0; i < _toys.Length; i++)
            if (ThingOf(_toys[(_turn + i) % _toys.Length]) is { } thing && thing != _thing)
                return thing;
        return _thing;
    }
}
