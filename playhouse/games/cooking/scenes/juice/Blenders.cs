using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>Builds the blender.</summary>
internal static class Blenders
{
    private const int Most = 4;

    /// <summary>Where food comes to lie, from the blender's foot. The first is taken last.</summary>
    private static readonly Vector2[] _places = [(0.66f, 4.5f), (-0.56f, 3.4f), (0.56f, 3.42f), (-0.64f, 4.45f)];

    private static readonly ScaleData _swelling = new() { _scales = [(1.06f, 0.95f), (0.97f, 1.05f), (1, 1)], _duration = 0.5f };

    private static readonly BlenderButtonVisualizationData _off = new()
    {
        _buttonBackgroundColor = Color.Parse("#d8d3de"),
        _buttonFrontColor = Color.Parse("#e6e0ea"),
        _timeTransformation = 0.25f,
    };

    private static readonly BlenderButtonVisualizationData _ready = new()
    {
        _buttonBackgroundColor = Color.Parse("#7fdc8a"),
        _buttonFrontColor = Color.White,
        _vectorAngle = (0, 0, 60),
        _timeTransformation = 0.25f,
    };

    private static readonly BlenderButtonVisualizationData _running = new()
    {
        _buttonBackgroundColor = Color.Parse("#ffd34e"),
        _buttonFrontColor = Color.White,
        _vectorAngle = (0, 0, -110),
        _timeTransformation = 0.6f,
    };

    /// <param name="foot">Where it stands, in the world.</param>
    public static Blender Add(SceneObject room, Vector2 foot, GlassStand glasses)
    {
        var thing = room.Add(Content.Figure("blender"), at: foot);
        thing.Add(new SortingGroup { Order = JuiceOrders.Blender });
        var figure = thing.Get<Figure>()!;
        var inside = figure.Part("jug-inside");
        var level = JuiceLevel.AddTo(inside, share: 0);
        var picture = new SpriteRenderer { Sprite = inside.Get<SpriteRenderer>()!.Sprite, Masking = Masking.Inside };
        level._juice.SceneObject.Add(picture);

        var free = thing.Add(new CounterCheckerDataModifier { _counterCheckerData = new CounterCheckerData { _maxValue = Most } });
        var juice = thing.Add(new BarContainerVisualization());
        var fruits = new IdentifiersData([.. Taste.Fruits.Select(static fruit => (int)fruit)]);
        var takes = new BlenderTaskPurpose { _correctlyData = fruits, _counterCheckerData = free._counterCheckerData };
        var container = thing.AddContainer(Taste.Colors(Taste.Fruits), takes, juice);
        container._onCollect.Add(() => free.AddNumber(1));
        container._onResetContainer.Add(free.ResetCounter);

        var (allLanded, glassStands) = (thing.Add(new IngredientJumpingFilter()), thing.Add(new GlassDraggingFilter()));
        var filler = thing.Add(new GlassFillerHandler());
        glasses._stands.Add(glassStands.SetGlassObject);
        glasses._stands.Add(filler.ConfigureVisualizationProduct);

        var bands = thing.Add(new GlassColorFiller { _glassFillSprite = picture, _colorSetter = thing.Add(new MaterialColorArraySetter()) });
        juice._paintObjects.Add(colors => bands.SetValue(colors.Colors));
        AddSplashes(thing, figure.Part("lid-top").Transform.LocalPosition, juice);
        var hasFood = thing.Add(new DefaultFilter { _permissionState = false });
        container._onCollect.Add(() => hasFood.SetState(true));
        container._onResetContainer.Add(() => hasFood.SetState(false));

        thing.Add(new IngredientsPositionProvider { _positions = [.. _places.Select(place => foot + place)] });
        var joy = thing.Add(new BounceScaler { _scaleData = _swelling });
        thing.Hears<BarChannel.FilledBlenderScaleSignal>(joy.SetScale);

        var blender = thing.Add(new Blender
        {
            _moves = thing.Add(new ClipPlayer()),
            _voice = thing.Add(new SoundSource()),
            _isOpen = thing.Add(new DefaultFilter()),
            _hasFood = hasFood,
            _button = figure.Part("knob"),
            _lid = figure.Part("lid").Transform,
            _rim = figure.Part("lid-top").Transform,
            _food = figure.Part("food"),
            _container = container,
            _look = AddButton(thing, figure, container, hasFood),
            _running = _running,
            _juice = juice,
            _free = free._counterCheckerData,
            _level = level,
            _picture = picture,
            _joy = thing.Add(new HappyReactionDispatcher()),
            _filler = filler,
            _glasses = glasses,
            _mayBegin = [allLanded, glassStands],
        });
        thing.Hears<BarChannel.PressBlender>(blender.Press);
        thing.Hears<BarChannel.EmptyBlenderClicked>(blender.Wobble);
        AddJug(blender);
        return blender;
    }

    /// <summary>What feels fingers, and the food that is let go over it.</summary>
    private static void AddJug(Blender blender)
    {
        var jug = blender.SceneObject.Add("Jug", at: (0, 3.6f), new ObjectIdentifier { _identifiersData = CafeId.Blender },
            new BoxCollider { Size = (3.8f, 4.4f), IsTrigger = true },
            new Tickles { _sound = Content.Sound("glass-clink"), _answer = blender.Wobble });
        var poked = jug.Add(new PermittedAction { _filter = blender._hasFood });
        poked._notPermittedEvent.Add(CafeSignals.Send<BarChannel.EmptyBlenderClicked>);
        jug.Clicked(_ => poked.DoAction());
    }

    private static BlenderButtonVisualization AddButton(
        SceneObject blender, Figure figure, ContainerHandler container, IFilterBehaviour hasFood)
    {
        var (plate, knob) = (figure.Part("knob-plate"), figure.Part("knob"));
        var look = blender.Add(new BlenderButtonVisualization
        {
            _buttonBackground = [plate.Get<SpriteRenderer>()!],
            _buttonFront = knob.Get<SpriteRenderer>()!,
            _buttonTransform = knob.Transform,
        });
        var press = blender.Add(new PermittedAction { _filter = hasFood });
        press._permittedEvent.Add(CafeSignals.Send<BarChannel.PressBlender>);
        press._notPermittedEvent.Add(CafeSignals.Send<BarChannel.EmptyBlenderClicked>);
        knob.Add(new BoxCollider { Size = (2.2f, 2.2f), IsTrigger = true });
        knob.Add(new Tickles { _sound = Content.Sound("tap") });
        knob.Clicked(_ => press.DoAction());

        look.ChangeButtonState(_off);
        container._onCollect.Add(() => look.ChangeButtonState(_ready));
        container._onResetContainer.Add(() => look.ChangeButtonState(_off));
        return look;
    }

    /// <summary>Out from under the lid, in the colours of the juice.</summary>
    private static void AddSplashes(SceneObject blender, Vector3 rim, BarContainerVisualization juice)
    {
        var splashes = blender.Add("Splashes", at: rim).Add(new ParticleEmitter
        {
            Sprites = [Content.Art("splash")],
            Shape = new BoxShape { Size = (2.8f, 0.1f, 0) },
            PlaysAtOnce = false,
            Loops = false,
            Duration = BlenderMoves.WhirlTime - 0.2f,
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
}
