using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>Builds the ladle.</summary>
internal static class LadleFactory
{
    private const float Size = 0.8f;
    private const float Lean = 31;

    /// <summary>Local place in the pot, in the space of the floating food.</summary>
    private static readonly Vector2 _place = (-1.15f, -0.3f);

    /// <summary>Middle of the handle, as it is drawn.</summary>
    private static readonly Vector2 _drawnGrip = (0.47f, 2);

    /// <summary>Size of the area that fingers feel: the handle, since the scoop hangs in the soup, which has touches of its own.</summary>
    private static readonly Vector2 _handle = (1.7f, 2.3f);

    public static Ladle AddTo(Pot pot, DishStand<Bowl> bowls)
    {
        var thing = Content.Figure("ladle", Size);
        thing.Transform.Angle = Lean;
        thing.Add(new BoxCollider { Size = _handle, Offset = _drawnGrip, IsTrigger = true });
        thing.Add(new CornerTouchFilter());
        thing.WithTouchReaction(Movements.Shiver, "pick-up");
        var soup = thing.Get<Figure>()!.Part("soup");
        var isFree = thing.Add(new DefaultFilter());
        var stream = SoupParticles.Stream();
        soup.Parent!.Add("Stream", at: (-0.62f, 0.12f), stream);
        pot.Colors(thing.Add(new SpriteColorProxy { _sprite = soup.Get<SpriteRenderer>()! }));
        pot.Colors(thing.Add(new ParticleSystemColorSetter { _particleSystem = stream }));
        var ladle = thing.Add(new Ladle
        {
            _hand = thing.Draggable(isFree),
            _group = thing.Add(new SortingGroup()),
            _grip = thing.Add("Grip", at: _drawnGrip),
            _waterline = WaterlineMask.AddTo(thing),
            _soup = soup,
            _stream = stream,
            _pot = pot,
            _bowls = bowls,
            _isFree = isFree,
        });
        thing.OnClick(_ => ladle.Tap(), isFree);
        pot._surface.SceneObject.Add(thing, at: _place);
        return ladle;
    }
}
