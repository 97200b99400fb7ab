using Playhouse.Gameplay;
using Playhouse.Games.MagicSchool;

namespace Playhouse.Games.Dressing;

/// <summary>
/// A camera on three legs hops into the dressing room as soon as somebody wears something. A tap takes a photo, and another one while
/// that is still shown: the camera stands before it. Once it has seen all poses it takes a nap, until there are new clothes to photograph:
/// meanwhile the hand can lead a child to them who would only go on tapping the camera.
/// </summary>
internal sealed class PhotoCamera : Component
{
    public const string ArtFolder = "dressing/photo";

    /// <summary>Where its feet stand, between the hero and the clothes.</summary>
    private static readonly Vector2 _place = (-1.15f, -5.75f);

    private static readonly Clip _shoots = new("shoots", 1,
        Clip.Stretch("box", (0, 1), (0.08f, 0.86f), (0.2f, 1.06f), (0.32f, 1), (0.56f, 1), (0.62f, 0.92f), (0.76f, 1.03f), (0.9f, 1)),
        Clip.Lift("shutter", (0, 0), (0.06f, -0.05f), (0.2f, 0), (0.56f, 0), (0.6f, -0.05f), (0.7f, 0)),
        Clip.Scale("pupil", (0, 1), (0.2f, 0.72f), (0.4f, 1.2f), (0.56f, 0.8f), (0.8f, 1)),
        Clip.Scale("glow", (0, 1), (0.5f, 1.2f), (0.6f, 2.6f), (0.9f, 1)));

    /// <summary>It can hardly wait.</summary>
    private static readonly Clip _hops = new("hops", 2.2f,
        Clip.Lift("box", (0, 0), (0.1f, -0.02f), (0.28f, 0.11f), (0.44f, 0), (0.5f, -0.015f), (0.66f, 0.08f), (0.82f, 0)),
        Clip.Lift("legs", (0.1f, 0), (0.28f, 0.09f), (0.44f, 0), (0.5f, 0), (0.66f, 0.06f), (0.82f, 0)),
        Clip.Stretch("box", (0, 1), (0.1f, 0.9f), (0.26f, 1.05f), (0.46f, 0.93f), (0.64f, 1.04f), (0.84f, 0.95f), (1, 1)),
        Clip.Turn("box", (0, 0), (0.28f, -5), (0.46f, 0), (0.66f, 5), (0.84f, 0)),
        Clip.Scale("glow", (0.2f, 1), (0.34f, 2), (0.6f, 1), (0.76f, 2), (1.1f, 1)),
        Clip.Show("lids", (1.3f, "shut"), (1.44f, null), (1.6f, "shut"), (1.72f, null)));

    private static readonly Clip _sleeps = new("sleeps", 2.4f,
        Clip.Show("lids", (0, "shut")),
        Clip.Stretch("box", (0, 0.95f), (1.2f, 1), (2.4f, 0.95f)))
    {
        Loops = true,
    };

    private const int Order = 1;

    /// <summary>Seconds from one photo to the next: each is to be seen, however fast the camera is tapped.</summary>
    private const float Between = 2.2f;

    /// <summary>As many as there are poses.</summary>
    private const int PhotosOfOutfit = 4;

    /// <summary>Seconds after which it wakes by itself: the hand has come by then, and shown its way.</summary>
    private const float NapSeconds = 8;

    internal DressingPhotoButtonsChanger _buttons = null!;
    internal TakeScreenshotSignalDispatcher _takes = null!;
    internal SortingGroup _figure = null!;

    private DressingEvents _events = null!;
    private PhotoSession _photos = null!;
    private TouchReaction _awake = null!;
    private TouchReaction _asleep = null!;
    private ClipPlayer _player = null!;
    private float _last;
    private int _photosLeft = PhotosOfOutfit;

    /// <summary>Where the flash comes from.</summary>
    public static Vector2 Lens => _place + (0, 1.16f);

    /// <summary>The red button on top.</summary>
    public static Vector2 Shutter => _place + (0.62f, 2.2f);

    public static void AddTo(SceneObject room)
    {
        var button = room.Add("Photo button", at: _place, new PopInOnEnable());
        var figure = button.Add(Content.Figure("photo-camera"));
        var buttons = room.Add("Photo buttons");
        var chime = buttons.Add(new SoundSource { Clip = Content.Sound("camera-appears") });
        var appears = buttons.Add(new SimpleAction());
        appears._actionInvoked.Add(() => Greet(button, chime));
        var camera = buttons.Add(new PhotoCamera
        {
            _buttons = buttons.Add(new DressingPhotoButtonsChanger { _buttons = [button], _firstShowAction = appears }),
            _takes = button.Add(new TakeScreenshotSignalDispatcher()),
            _figure = figure.Add(new SortingGroup { Order = Order }),
        });
        figure.Get<Figure>()!.Part("pupil")
            .Add(new FingerEyeTracker { _reach = 0.16f, _restsOn = (Vector2)DressingRoom.HeroPlace + (0, 4) });
        camera._player = figure.Add(new ClipPlayer());
        camera._awake = figure.Add(new TouchReaction
        {
            _movement = _shoots,
            _idle = _hops,
            _idleInterval = 2.6f,
            _sound = Content.Sound("photo-ready"),
            _reaction = camera.Take,
        });
        camera._asleep = figure.Add(new TouchReaction { _sound = Content.Sound("photo-ready"), _pitch = 0.7f, Enabled = false });
        button.Active = false;
    }

    protected override void OnStart()
    {
        _photos = Scenes.Find<PhotoSession>()!;
        _events = DressingEvents.instance!;
        ListenUntilDestroyed(_events.DropSuccess, ComeForNewClothes);
        ListenUntilDestroyed(_photos._taken, () => _photosLeft--);
        ListenUntilDestroyed(_photos._leaves, SleepAfterLastPhoto);
        _buttons.ChangeButtons();
    }

    protected override void OnFrame() => _figure.Order = _photos.IsShown ? PhotoFrame.Order + 1 : Order;

    private void Take()
    {
        if (_photos.IsShown && Clock.Time < _last + Between)
            return;
        _last = Clock.Time;
        if (_photosLeft > 0)
            _takes.Dispatch();
        else
            _photos.PutAway();
    }

    private void ComeForNewClothes()
    {
        WakeUp();
        _buttons.ChangeButtons();
    }

    private void SleepAfterLastPhoto()
    {
        if (_photosLeft > 0)
            return;
        SetAwake(false);
        _player.Play(_sleeps);
        Delay(WakeUp, NapSeconds);
    }

    private void WakeUp()
    {
        _photosLeft = PhotosOfOutfit;
        if (_awake.Enabled)
            return;
        SetAwake(true);
        _player.Play(_hops);
    }

    private void SetAwake(bool isAwake) => (_awake.Enabled, _asleep.Enabled) = (isAwake, !isAwake);

    private static void Greet(SceneObject button, SoundSource chime)
    {
        if (!button.Active)
            return;
        button.Parent!.BurstStars(button.Transform.Position + (0, 1.2f));
        chime.Play();
    }
}
