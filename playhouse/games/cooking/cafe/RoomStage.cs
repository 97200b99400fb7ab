using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>The middle of the café, where a trolley unfolds into its room, and folds up again.</summary>
internal sealed class RoomStage : Component
{
    internal RoomTrolley[] _trolleys = [];
    internal Worktop _worktop = null!;
    internal CafeBackdrops _views = null!;
    internal Cafe _cafe = null!;
    internal SequencedRelease _release = null!;
    internal RoomSteam _steam = null!;

    /// <summary>Seconds for which trolleys roll.</summary>
    public const float RollTime = 0.6f;
    public const float UnpackTime = 0.36f;

    /// <summary>Seconds for which only steam is seen where a room was.</summary>
    private const float SteamTime = 0.25f;

    /// <summary>Seconds by which the trolley is back before the worktop has folded.</summary>
    private const float PackLead = 0.2f;

    private RoomTrolley _trolley = null!;
    private SceneObject _room = null!;

    public static RoomStage AddTo(SceneObject root, Cafe cafe, CafeBackdrops backdrops)
    {
        var place = root.Add("Room");
        var stage = place.Add(new RoomStage
        {
            _worktop = Worktop.AddTo(root),
            _views = backdrops,
            _cafe = cafe,
            _release = place.Add(new SequencedRelease()),
            _steam = RoomSteam.AddTo(root),
        });
        place.ListenTo<MiniGamesChannel.ReturnBeganSignal>(stage.Leave);
        return stage;
    }

    public void Enter(RoomTrolley trolley)
    {
        _trolley = trolley;
        StartCoroutine(Unfold());
    }

    public void Leave() => StartCoroutine(Fold());

    private IEnumerator<Wait> Unfold()
    {
        CafeSignals.Send<MiniGamesChannel.EffectBeganSignal>();
        Content.Sound("trolley-roll").PlayOnce();
        _views.Show(_trolley._room.View);
        RollAway();
        yield return Wait.Seconds(RollTime);

        // Not woken before its worktop is there, so the work falls into two frames.
        _room = _trolley._room.Template(_cafe).MakeAsleep();
        Content.Sound("trolley-unfold").PlayOnce();
        _trolley.Unpack();
        _worktop.Unfold(_trolley._room.Color);
        yield return Wait.Seconds(UnpackTime);

        _trolley.SceneObject.Active = false;
        _steam.Rise(_trolley._room.Color);
        yield return Wait.Seconds(Worktop.Time - UnpackTime);

        SceneObject.Add(_room);
        yield return Wait.NextFrame;
        CafeSignals.Send<MiniGamesChannel.EffectEndedSignal>();
        _cafe.Tasks.BeginTask();
        CafeSignals.Send<MiniGamesChannel.ShowButtonsSignal>();
    }

    private IEnumerator<Wait> Fold()
    {
        // All of it at once: what is on its way to something that is gone would fail.
        _release._objectsToRelease = [_room];
        _release.Begin();
        _steam.Rise(_trolley._room.Color);
        yield return Wait.Seconds(SteamTime);

        Content.Sound("trolley-fold").PlayOnce();
        _worktop.Fold();
        yield return Wait.Seconds(Worktop.Time - PackLead);

        _trolley.Pack();
        yield return Wait.Seconds(PackLead);

        Content.Sound("trolley-roll").PlayOnce();
        foreach (var trolley in _trolleys)
            trolley.RollHome();
        yield return Wait.Seconds(RollTime);

        CafeSignals.Send<MiniGamesChannel.ReturnEndedSignal>();
        CafeSignals.Send<MiniGamesChannel.ShowButtonsSignal>();
    }

    /// <summary>The chosen one to the middle, and each other to the side on which it stands of it.</summary>
    private void RollAway()
    {
        var chosen = _trolley.Transform.LocalPosition.X;
        foreach (var trolley in _trolleys)
        {
            var x = trolley.Transform.LocalPosition.X;
            trolley.Get<SortingGroup>()!.Order = CafePlaces.TrolleyOrder + (trolley == _trolley ? 1 : 0);
            trolley.RollTo(trolley == _trolley ? 0 : x + CafePlaces.Width * MathF.Sign(x - chosen));
        }
    }
}
