using Playhouse.Gameplay;

namespace Playhouse.Games.Dressing;

/// <summary>Where a hero stands on the stage. A tap picks it: it jumps for joy, and then its room comes.</summary>
internal sealed class HeroSpot : Component, IPointerDown
{
    private const float JumpSeconds = 0.6f;

    private static readonly Vector2 _size = (4.5f, 6.6f);

    internal UpdateHeroSignalDispatcher _pick = null!;
    internal DressingSceneLoader _loader = null!;

    public static void Add(SceneObject room, HeroName hero, DressingSceneLoader loader)
    {
        var identifier = new HeroIdentifier { _heroName = hero };
        var pick = new UpdateHeroSignalDispatcher { _heroIdentifier = identifier };
        room.Add($"Spot of {hero}", at: StageRoom.PlaceOf(hero), new BoxCollider { Size = _size, Offset = (0, _size.Y / 2) },
            identifier, pick, new HeroSpot { _pick = pick, _loader = loader });
    }

    public void OnPointerDown(PointerEvent pointer)
    {
        // No other can be picked meanwhile.
        foreach (var spot in SceneObject.Parent!.GetAllBelow<HeroSpot>())
            spot.Get<Collider>()!.Enabled = false;
        _pick.Dispatch();
        Delay(_loader.LoadScene, JumpSeconds);
    }
}
