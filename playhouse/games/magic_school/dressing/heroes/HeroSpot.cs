using Playhouse.Gameplay;

namespace Playhouse.Games.Dressing;

/// <summary>Where a hero stands on the stage. A tap picks it: it jumps for joy, and then the dressing room comes.</summary>
internal sealed class HeroSpot : Component, IPointerDown
{
    private const float JumpSeconds = 0.6f;

    /// <summary>With the round platform, and a hat.</summary>
    private static readonly Rect _area = new(-2.3f, -0.7f, 4.6f, 7.7f);
    private static readonly Vector3 _belly = (0, 2.2f);

    internal UpdateHeroSignalDispatcher _pick = null!;
    internal DressingSceneLoader _way = null!;

    public required Transform Belly { get; init; }

    public static HeroSpot AddTo(SceneObject room, HeroName hero)
    {
        var spot = room.Add($"Spot of {hero}", at: StageRoom.PlaceOf(hero), new BoxCollider { Size = _area.Size, Offset = _area.Center });
        return spot.Add(new HeroSpot
        {
            _pick = spot.Add(new UpdateHeroSignalDispatcher { _heroIdentifier = spot.Add(new HeroIdentifier { _heroName = hero }) }),
            _way = spot.Add(new DressingSceneLoader { _sceneToLoad = SceneName.Dressing }),
            Belly = spot.Add("Belly", at: _belly).Transform,
        });
    }

    public void OnPointerDown(PointerEvent pointer)
    {
        // No other can be picked meanwhile.
        foreach (var spot in SceneObject.Parent!.GetAllBelow<HeroSpot>())
            spot.Get<Collider>()!.Enabled = false;
        _pick.Dispatch();
        // Whoever leaves the game meanwhile ends it, as all tweens.
        Tweens.Call(JumpSeconds, _way.LoadScene).BoundTo(this);
    }
}
