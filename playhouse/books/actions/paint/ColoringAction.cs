using Playhouse.Gameplay;

namespace Playhouse.Books;

/// <summary>Lets its nodes be painted with the color that was taken last: a tap fills them, or a brush follows the finger.</summary>
public sealed partial class ColoringAction : BaseAction
{
    private const string Pattern = "coloring_animation";
    private const float FillSeconds = 0.25f;

    private static readonly NameId _color = "_Color";
    private static readonly NameId _oldColor = "_OldColor";
    private static readonly NameId _transition = "_Transition";
    private static readonly NameId _animationTexture = "_AnimationTex";

    /// <summary>Whether it listens to the fingers on its nodes.</summary>
    internal bool eventAssigned;

    /// <summary>A tap fills only the node that it meets.</summary>
    internal bool unique;

    internal bool brush;

    /// <summary>The materials of all its nodes.</summary>
    internal readonly List<Material> materials = [];

    /// <summary>A tap is only waited for where no brush is: where drags are heard, a shaky tap is none.</summary>
    private (PointerEventType Type, Action<PointerEvent> Listener)[] Listeners =>
        brush ? [(PointerEventType.Down, Press), (PointerEventType.Drag, Drag)] : [(PointerEventType.Click, Tap)];

    protected override void ReadSettings(Table data)
    {
        unique = data.Get("unique", false);
        brush = data.Get("brush", false);
    }

    /// <summary>Its nodes are white again.</summary>
    public override void Awake()
    {
        base.Awake();
        materials.Clear();
        foreach (var node in targetNodes)
            if (node.Alive()?.meshComponent is { } shown)
                foreach (var material in shown.MaterialsClone)
                    Prepare(material);
    }

    /// <summary>From now on it answers fingers, and tells of each fill.</summary>
    public override void Start()
    {
        StopPlaying();
        eventAssigned = true;
        foreach (var node in targetNodes)
            if (node.Alive()?.meshComponent is { } shown)
                foreach (var (type, listener) in Listeners)
                    shown.AddEvent(type, listener);
    }

    /// <summary>What was tapped is filled all the same.</summary>
    public override void StopPlaying()
    {
        TweenUI.Finish(this);
        _fingers.Clear();
        if (!eventAssigned)
            return;
        eventAssigned = false;
        foreach (var node in targetNodes)
            if (node.Alive()?.meshComponent is { } shown)
                foreach (var (type, listener) in Listeners)
                    shown.RemoveEvent(type, listener);
    }

    public override void ResetAction()
    {
        materials.Clear();
        scene.Get<BrushLayers>()?.End();
        base.ResetAction();
    }

    private void Prepare(Material material)
    {
        var popup = scene.type == Scene.Type.Popup ? "Popup" : "";
        material.Shader = BookShaders.Find($"Coloring{popup}")!;
        material.SetColor(_color, Color.White);
        material.SetColor(_oldColor, Color.White);
        material.SetSwitch("BRUSH", brush);
        if (!brush)
            material.SetSprite(_animationTexture, Content.Art(Pattern));
        else if (material.GetTexture("_MainTex") is { } picture)
            material.SetTexture(_animationTexture, BrushLayers.Of(scene).Over(picture));
        materials.Add(material);
    }

    private void Tap(PointerEvent pointer)
    {
        if (scene.IsPaused || pointer.Pressed?.Get<Node>() is not { } node)
            return;
        InvokeRelations("Start");
        IReadOnlyList<Material> filled = unique ? node.meshComponent?.MaterialsClone ?? [] : materials;
        if (unique || (filled.Count > 0 && (Color32)filled[0].GetColor(_color) != SetColorAction.selectedColor))
        {
            Fill(filled, unique ? $"fill-{node.id}" : "fill");
            InvokeRelations("Changed");
        }
        InvokeRelations("Complete");
    }

    private void Fill(IReadOnlyList<Material> filled, string tag)
    {
        TweenUI.Stop(this, tag);
        foreach (var material in filled)
        {
            material.SetColor(_oldColor, material.GetColor(_color));
            material.SetColor(_color, SetColorAction.selectedColor);
        }
        TweenUI.Value(FillSeconds).OnUpdate(Spread).Ease(TweenUI.EaseType.linear).Tags(tag).Start(this);

        void Spread(float share)
        {
            foreach (var material in filled)
                material.SetNumber(_transition, share);
        }
    }
}
