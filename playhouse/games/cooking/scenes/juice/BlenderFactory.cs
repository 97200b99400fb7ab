using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>Builds the blender.</summary>
internal static class BlenderFactory
{
    private const int Most = 4;

    /// <summary>Landing places in the jug, counted from the blender's foot. The first is used last.</summary>
    private static readonly Vector2[] _places = [(0.66f, 4.5f), (-0.56f, 3.4f), (0.56f, 3.42f), (-0.64f, 4.45f)];

    /// <param name="foot">Where the blender stands, in the world.</param>
    public static Blender AddTo(SceneObject room, Vector2 foot, DishStand<Glass> glasses)
    {
        var thing = room.Add(Content.Figure("blender"), at: foot);
        thing.Add(new SortingGroup { Order = JuiceSortingOrders.Blender });
        StandingShadow.AddTo(thing, width: 3.3f);
        var figure = thing.Get<Figure>()!;
        var lid = figure.Part("lid");
        StandingShadow.AddTo(lid, width: 3.7f, foot: (0.05f, -0.16f));
        lid.Add(new TouchReaction { _sound = Content.Sound("put-down") });
        var rim = figure.Part("lid-top").Transform;

        var juice = thing.Add(new BarContainerVisualization());
        var level = JuiceLevel.AddTo(figure.Part("jug-inside"), share: 0);
        var picture = AddPicture(thing, level, juice);
        AddSplashes(thing, rim.LocalPosition, juice);

        var capacity = new CounterCheckerData { _maxValue = Most };
        var container = thing.AddContainer(Taste.Fruits, capacity, juice);
        var hasFood = AddCounting(thing, container, capacity);
        var landings = thing.Add(new IngredientsPositionProvider { _positions = [.. _places.Select(place => foot + place)] });
        container._onResetContainer.Add(landings.StartOver);

        var (glassStands, filler) = (thing.Add(new GlassDraggingFilter()), thing.Add(new GlassFillerHandler()));
        glasses._renewed.Add(glassStands.SetGlassObject);
        glasses._renewed.Add(filler.ConfigureVisualizationProduct);

        var blender = thing.Add(new Blender
        {
            _player = thing.Add(new ClipPlayer()),
            _voice = thing.Add(new SoundSource()),
            _isOpen = thing.Add(new DefaultFilter()),
            _hasFood = hasFood,
            _button = figure.Part("knob"),
            _lid = lid.Transform,
            _rim = rim,
            _food = figure.Part("food"),
            _container = container,
            _look = BlenderKnob.AddTo(thing, container, hasFood),
            _juice = juice,
            _capacity = capacity,
            _level = level,
            _picture = picture,
            _joy = thing.Add(new HappyReactionDispatcher()),
            _filler = filler,
            _glasses = glasses,
            _allLanded = thing.Add(new IngredientJumpingFilter()),
            _glassStands = glassStands,
        });
        AddAnswers(thing, blender);
        return blender;
    }

    /// <summary>The juice in the jug, in a band for each fruit.</summary>
    private static SpriteRenderer AddPicture(SceneObject blender, JuiceLevel level, BarContainerVisualization juice)
    {
        var shape = level.Get<SpriteRenderer>()!.Sprite;
        var picture = new SpriteRenderer { Sprite = shape, Masking = Masking.Inside };
        level._juice.SceneObject.Add(picture);
        var painter = blender.Add(new MaterialColorArraySetter());
        var bands = blender.Add(new GlassColorFiller { _glassFillSprite = picture, _colorSetter = painter });
        juice._paintObjects.Add(colors => bands.SetValue(colors.Colors));
        return picture;
    }

    /// <summary>Adds splashes from under the lid, in the colors of the juice.</summary>
    private static void AddSplashes(SceneObject blender, Vector3 rim, BarContainerVisualization juice)
    {
        var splashes = blender.Add("Splashes", at: rim).Add(new ParticleEmitter
        {
            Sprites = [Content.Art("splash")],
            Shape = new BoxShape { Size = (2.8f, 0.1f, 0) },
            PlayOnEnable = false,
            Loops = false,
            Duration = BlenderAnimations.WhirlTime - 0.2f,
            Rate = 30,
            Life = (0.45f, 0.7f),
            Size = (0.6f, 1.5f),
            Velocity = ((-2.6f, 2.6f), (2.2f, 4.6f)),
            Force = (0, -13),
            ColorOverLife = new Gradient { Alphas = [(0, 1), (0.7f, 1), (1, 0)] },
            Order = 1,
        });
        var colors = blender.Add(new ParticleGradientSetter { _particleSystems = [splashes] });
        juice._paintObjects.Add(colors.SetGradient);
        juice._paintObjects.Add(_ => colors.SetColorParticle());
        juice._paintObjects.Add(_ => splashes.Restart());
    }

    /// <returns>Permits while there is food in the jug.</returns>
    private static DefaultFilter AddCounting(SceneObject blender, ContainerHandler container, CounterCheckerData capacity)
    {
        var counter = blender.Add(new CounterCheckerDataModifier { _counterCheckerData = capacity });
        container._onCollect.Add(() => counter.AddNumber(1));
        container._onResetContainer.Add(counter.ResetCounter);

        var hasFood = blender.Add(new DefaultFilter { _permissionState = false });
        container._onCollect.Add(() => hasFood.SetState(true));
        container._onResetContainer.Add(() => hasFood.SetState(false));
        return hasFood;
    }

    /// <summary>Lets the blender answer its knob and touches of its jug.</summary>
    private static void AddAnswers(SceneObject thing, Blender blender)
    {
        thing.ListenTo<BarChannel.PressBlender>(blender.Press);
        thing.ListenTo<BarChannel.FilledBlenderScaleSignal>(blender.Swell);
        thing.ListenTo<BarChannel.EmptyBlenderClicked>(blender.Wobble);
        thing.Add("Jug", at: (0, 3.6f), new ObjectIdentifier { _identifiersData = CafeId.Blender },
            new BoxCollider { Size = (3.8f, 4.4f), IsTrigger = true },
            new TouchReaction { _sound = Content.Sound("glass-clink"), _reaction = blender.Wobble }).AsksForFood(blender._hasFood);
    }
}
