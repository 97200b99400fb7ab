using Playhouse.Gameplay;
using ScreenOrientation = Playhouse.Books.ScreenOrientationManager.ScreenOrientation;

namespace Playhouse.Books;

/// <summary>Looks pressed under a finger, and does one of the things that the player offers.</summary>
public sealed partial class ButtonComponent : MeshComponent, IPointerDown, IPointerEnter, IPointerExit, IPointerUp, IPointerClick
{
    /// <summary>Units from the sides of a landscape page to those of a portrait one.</summary>
    private const float PortraitShift = 11.375f;

    /// <summary>A printed button stays lit for as long, however short the tap.</summary>
    private const float LightSeconds = 0.25f;

    private const string LightTag = "light";

    internal Type type;

    /// <summary>Its place follows the way in which the book is held.</summary>
    internal bool anchored;

    /// <summary>The scene that it opens; -1 for the next page.</summary>
    internal int targetScene = -1;

    internal string url = "";

    /// <summary>The kinds of sound that it switches.</summary>
    internal string[] tags = [];

    /// <summary>From where its panel is closed to where it is open.</summary>
    internal Vector3 movement;

    /// <summary>Panels that follow its own.</summary>
    internal int[]? linkedPanelIds;

    /// <summary>Other panels close as a finger opens its own.</summary>
    internal bool isAlone;

    /// <summary>What it shows and hides also flies out of its middle.</summary>
    internal bool fadeType;

    internal PanelMovement? panelMovement;

    /// <summary>Its number on the pages of a book on a table; -1 until it is needed.</summary>
    internal int karaokeIndex = -1;

    private bool _isActive;
    private bool _isPressed;

    /// <summary>When it was pressed, in real seconds.</summary>
    private float _pressTime;

    /// <summary>It looks pressed or, if it switches sounds, as if they were off.</summary>
    public bool Active
    {
        get => _isActive;
        set
        {
            if (_isActive == value)
                return;
            _isActive = value;
            if (Looks is [var normal, var active])
                Show(value ? active : normal);
        }
    }

    private Player Player => node!.player;

    /// <summary>The pages on which it is printed; empty for a button that is drawn by itself.</summary>
    private Material[] Pages => node!.scene is { type: Scene.Type.ReadPage or Scene.Type.Contents } spread ? spread.PageMaterials : [];

    private ScreenOrientationManager Orientations => node!.scene.Orientations;

    private protected override Mesh? Shape => Looks.FirstOrDefault()?.Mesh;

    public override void Initialize(Table data)
    {
        base.Initialize(data);
        linkedPanelIds = data.GetArray<int>("linked_panels");
        isAlone = data.Get("alone", false);
        fadeType = data.Get("fade_type", 0) != 0;
        movement = data.Get("movement", Vector2.Zero);
        anchored = data.Get("anchored", false);
        targetScene = data.Get("target_scene", -1);
        url = data.Get("url", "");
    }

    public override void Reset()
    {
        base.Reset();
        _isPressed = false;
        ColliderReferenceCount++;
        ShowSounds();
        AutoAnchor(Orientations.Orientation, animated: false);
        if (type == Type.Panel)
        {
            panelMovement ??= SceneObject.Add(new PanelMovement { node = node! });
            (panelMovement.linkedPanelIds, panelMovement.isAlone) = (linkedPanelIds, isAlone);
            UpdatePanelMovementPosition();
        }
        else if (type == Type.TogglePanel && Get<PanelToggle>() == null)
        {
            SceneObject.Add(new PanelToggle { node = node!, type = fadeType ? PanelToggle.Type.MoveFromCenter : PanelToggle.Type.Fade });
        }
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        Player.audioManager?.onChange += AudioStateChange;
        Orientations.onOrientationChange += OnOrientationChange;
        AutoAnchor(Orientations.Orientation, animated: false);
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        Player.audioManager?.onChange -= AudioStateChange;
        Orientations.onOrientationChange -= OnOrientationChange;
        ReturnFromHost();
        if (TweenUI.IsRunning(this, LightTag))
            Darken();
    }

    public void OnPointerDown(PointerEvent pointer)
    {
        _isPressed = true;
        _pressTime = Clock.UnscaledTime;
        ShowPressed(true);
        TweenUI.Stop(this, LightTag);
        foreach (var page in Pages)
            page.SetNumber(Scene._active, GetKaraokeIndex());
    }

    public void OnPointerEnter(PointerEvent pointer) => ShowPressed(_isPressed);

    public void OnPointerExit(PointerEvent pointer) => ShowPressed(false);

    public void OnPointerUp(PointerEvent pointer)
    {
        _isPressed = false;
        ShowPressed(false);
        var rest = _pressTime + LightSeconds - Clock.UnscaledTime;
        if (rest > 0 && Pages.Length > 0)
            TweenUI.Delay(rest, Darken).RealTime.Tags(LightTag).Start(this);
        else
            Darken();
    }

    public void OnPointerClick(PointerEvent pointer)
    {
        if (Player.loading || Player.assetsManager.Loading || Player.flipBook?.processing == true)
            return;
        if (node!.scene.type == Scene.Type.HUD)
            Player.PlayClick();
        Act(pointer);
    }

    public int GetKaraokeIndex() => karaokeIndex < 0 ? karaokeIndex = node!.scene.NumberOf(this) : karaokeIndex;

    /// <summary>Goes to its place for an orientation.</summary>
    public void AutoAnchor(ScreenOrientation orientation, bool animated)
    {
        if (!anchored)
            return;
        var before = Transform.Position;
        Transform.LocalPosition = node!.data.Get("position", Vector3.Zero);
        var spare = AnchorComponent.SpareLength(AnchorComponent.GetSafeArea());
        Vector3 outward = orientation == ScreenOrientation.Portrait ? (-PortraitShift, PortraitShift + spare) : (spare, 0);
        Transform.Position += new Vector3(Way(Transform.Position.X) * outward.X, Way(Transform.Position.Y) * outward.Y);
        if (animated && Transform.Position != before)
            Slide(before, Transform.Position);
        else
            UpdatePanelMovementPosition();

        static float Way(float side) => side == 0 ? 0 : MathF.Sign(side);
    }

    /// <summary>Lets its panel slide from where it stands now.</summary>
    public void UpdatePanelMovementPosition()
    {
        if (panelMovement == null)
            return;
        panelMovement.closedPosition = Transform.LocalPosition;
        panelMovement.openPosition = Transform.LocalPosition + movement;
    }

    private protected override MeshLook[] CreateMesh(Table data)
    {
        type = TypeOf(data.Get("ui_type", ""));
        tags = data.GetArray<string>("tags") ?? [];
        if (data.GetTable("normal") is not { } normal)
            return [];
        return data.GetTable("active") is { } active ? [ReadLook(normal), ReadLook(active)] : [ReadLook(normal)];
    }

    private void Darken()
    {
        TweenUI.Stop(this, LightTag);
        foreach (var page in Pages)
            if (page.GetNumber(Scene._active) == GetKaraokeIndex())
                page.SetNumber(Scene._active, -1);
    }

    private void Slide(Vector3 from, Vector3 to)
    {
        Transform.Position = from;
        TweenUI.Move(this, 0.2f).Global.To(to).OnComplete(UpdatePanelMovementPosition).Tags($"scene-{node!.scene.id}").Start();
    }

    private void ShowPressed(bool isPressed)
    {
        if (type != Type.Settings)
            Active = isPressed;
    }

    private void ShowSounds() => Active = type == Type.Settings && !Array.TrueForAll(tags, Player.audioManager.Get);

    private void AudioStateChange(string tag, bool isOn)
    {
        if (type == Type.Settings)
            ShowSounds();
    }

    private void OnOrientationChange(ScreenOrientation orientation) => AutoAnchor(orientation, animated: true);
}
