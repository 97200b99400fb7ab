using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>Whirls what has leapt into it, and pours the juice into the glass under its spout.</summary>
internal sealed class Blender : Component
{
    internal ClipPlayer _player = null!;
    internal SoundSource _voice = null!;

    /// <summary>Permits while the lid is off.</summary>
    internal DefaultFilter _isOpen = null!;
    internal DefaultFilter _hasFood = null!;
    internal SceneObject _button = null!;
    internal Transform _lid = null!;
    internal Transform _rim = null!;

    /// <summary>Parent of the food that has leapt into the jug.</summary>
    internal SceneObject _food = null!;
    internal ContainerHandler _container = null!;
    internal BlenderButtonVisualization _look = null!;
    internal BarContainerVisualization _juice = null!;
    internal CounterCheckerData _capacity = null!;
    internal JuiceLevel _level = null!;
    internal SpriteRenderer _picture = null!;
    internal HappyReactionDispatcher _joy = null!;
    internal GlassFillerHandler _filler = null!;
    internal DishStand<Glass> _glasses = null!;
    internal IngredientJumpingFilter _allLanded = null!;
    internal GlassDraggingFilter _glassStands = null!;

    public const float PourTime = 1.25f;

    /// <summary>How far to the side the boot flies, in units, and for how many seconds.</summary>
    private const float BootReach = 5.5f;
    private const float BootTime = 1.3f;
    private const float LidTime = 0.25f;

    private Vector3 _lidPlace;
    private ColorData _colors = new([]);

    /// <summary>Whether the blender makes juice, or is about to.</summary>
    public bool IsBusy { get; private set; }

    /// <summary>Where the lid is when the jug is closed, in the world.</summary>
    public Vector2 Lid => (Vector2)_rim.Position + (0, 0.7f);

    /// <summary>What the next juice will taste of.</summary>
    public IReadOnlyList<CafeId> Tastes =>
        [.. _food.GetAllBelow<PantryFood>().Select(static food => food._taste).Where(static taste => taste != CafeId.Boot)];

    protected override void OnWake()
    {
        _lidPlace = _lid.LocalPosition;
        _juice._paintObjects.Add(colors => _colors = colors);
    }

    /// <summary>Makes juice, as soon as all has landed and the glass is back.</summary>
    public void Press()
    {
        if (!IsBusy)
            StartCoroutine(MakeJuice());
    }

    /// <summary>Wobbles, unless the blender works.</summary>
    public void Wobble()
    {
        if (!IsBusy)
            _player.Play(BlenderAnimations.Gulp);
    }

    /// <summary>Swells for a moment because it is full.</summary>
    public void Swell() => _player.Play(BlenderAnimations.Swell);

    /// <summary>Takes something that has fallen into the jug.</summary>
    public void Take(PantryFood food)
    {
        if (food._taste == CafeId.Boot)
        {
            StartCoroutine(Burp(food));
            return;
        }
        _player.Play(BlenderAnimations.Gulp);
        IngredientJumpingFilter.Jumping.Dispatch(-1);
        if (_allLanded.IsPermitted() && !_capacity.CheckCondition())
            CafeSignals.Send<BarChannel.FilledBlenderScaleSignal>();
    }

    private IEnumerator<Wait> Burp(PantryFood boot)
    {
        _player.Play(BlenderAnimations.Burp);
        yield return Wait.Seconds(BlenderAnimations.BurpTime);
        Content.Sound("blender-burp").PlayOnce();
        boot.FlyOut((Chance.Range(0, 2) == 0 ? -BootReach : BootReach, -7), BootTime);
        _joy.DispatchHappyAnimation();
        IngredientJumpingFilter.Jumping.Dispatch(-1);
    }

    private IEnumerator<Wait> MakeJuice()
    {
        IsBusy = true;
        yield return Wait.Until(() => _allLanded.IsPermitted() && _glassStands.IsPermitted());
        if (_glasses.Current.IsFull)
        {
            _glasses.Current._crockery.Beckon();
        }
        else
        {
            Whirl();
            yield return Wait.Seconds(BlenderAnimations.WhirlTime);
            Pour();
            yield return Wait.Seconds(PourTime);
            Open();
        }
        IsBusy = false;
    }

    private void Whirl()
    {
        _isOpen.SetState(false);
        // Nothing fits in under the lid.
        _capacity.Add(_capacity._maxValue);
        _lid.JumpLocalTo(_rim.LocalPosition, height: 1, count: 1, LidTime);
        _player.Play(BlenderAnimations.Whirl);
        Say("blend");
        _juice.DispatchJuiceFill();
        _level.GoTo(1, BlenderAnimations.WhirlTime);
        _look.ChangeButtonState(BlenderKnob.Running);
    }

    private void Pour()
    {
        CafeSignals.Send<BarChannel.ConstraintGlassDrag>();
        _glasses.Current.Pour(_picture.Material, Tastes);
        _filler.FillGlass(_colors);
        foreach (var food in _food.GetAllBelow<PantryFood>())
            food.SceneObject.Destroy();

        _player.Play(BlenderAnimations.Pour);
        Say("pour-juice");
        _level.GoTo(0, PourTime);
    }

    private void Open()
    {
        _isOpen.SetState(true);
        _lid.JumpLocalTo(_lidPlace, height: 1, count: 1, LidTime);
        _container.ResetContainer();
    }

    private void Say(string sound)
    {
        _voice.Clip = Content.Sound(sound);
        _voice.Play();
    }
}
