using Playhouse.Gameplay;

namespace Playhouse.Books;

/// <summary>Its nodes answer taps: with a bounce, a sound, a word that flies up, and with what its exits lead to.</summary>
public sealed class TapAction : BaseAction
{
    private const string AnyBounce = "tap-bounce";

    /// <summary>Tapped nodes bounce; <see cref="BaseAction.time"/> is the length of each half of that.</summary>
    internal bool animate;

    /// <summary>By how much the bounce changes width and height.</summary>
    internal Vector2 scale = (0.9f, 1.1f);

    internal TapText? text;
    internal TapSound? sound;

    /// <summary>Whether it listens to the taps on its nodes.</summary>
    internal bool eventAssigned;

    /// <summary>Objects that it has added to the scene for sounds and words.</summary>
    internal readonly List<SceneObject> tempSceneObjects = [];

    private string BounceTag => $"{AnyBounce}-{id}";

    /// <summary>A bounce changes how a node stands, so whoever reads that ends the bounce first.</summary>
    internal static void FinishBounce(Node node) => TweenUI.Finish(node, AnyBounce);

    /// <summary>Only one from the book has a sound: a copy is silent.</summary>
    public override void Initialize(Table data)
    {
        base.Initialize(data);
        sound = TapSound.From(data, this);
    }

    protected override void ReadSettings(Table data)
    {
        animate = data.Get("animate", false);
        scale = data.Get("scale", scale);
        text = TapText.From(data, player);
    }

    public override void Start()
    {
        StopPlaying();
        foreach (var node in targetNodes)
        {
            node.meshComponent?.AddEvent(PointerEventType.Down, DownEvent);
            node.meshComponent?.AddEvent(PointerEventType.Click, TapEvent);
        }
        eventAssigned = true;
    }

    /// <summary>What is on its way goes on.</summary>
    public override void Stop()
    {
        RemoveEvent();
        InvokeRelations("Stop");
    }

    public override void StopPlaying()
    {
        RemoveEvent();
        sound?.Forget();
        foreach (var made in tempSceneObjects)
        {
            TweenUI.Stop(made);
            made.Destroy();
        }
        tempSceneObjects.Clear();
    }

    public override void Pause()
    {
        base.Pause();
        sound?.UpdateMute();
    }

    public override void Unpause()
    {
        base.Unpause();
        sound?.UpdateMute();
    }

    public void RemoveEvent()
    {
        if (!eventAssigned)
            return;
        eventAssigned = false;
        foreach (var node in targetNodes)
        {
            node.meshComponent.Alive()?.RemoveEvent(PointerEventType.Down, DownEvent);
            node.meshComponent.Alive()?.RemoveEvent(PointerEventType.Click, TapEvent);
        }
    }

    /// <summary>Of several actions on one node, only the first tells of the press.</summary>
    public void DownEvent(PointerEvent pointer)
    {
        if (pointer.Used)
            return;
        pointer.Used = true;
        InvokeRelations("MouseDown");
    }

    public void TapEvent(PointerEvent pointer)
    {
        if (pointer.TappedNode() is { } node)
            Tap(node, pointer.WorldPoint);
    }

    /// <param name="point">Where the finger met it in the world.</param>
    public void Tap(Node node, Vector3 point)
    {
        if (scene.IsPaused || TweenUI.IsRunning(node, BounceTag))
            return;
        sound?.Play();
        text?.Throw(this, node, point);
        if (animate)
            Bounce(node);
        InvokeRelations("Start");
        if (!animate)
            InvokeRelations("Complete");
    }

    private void Bounce(Node node)
    {
        TweenUI.Base? interrupted = null;
        TweenUI.Iterate(node, tween =>
        {
            if (tween is not TweenUI.TweenScale)
                return;
            tween.Pause();
            interrupted = tween;
        });
        var rest = node.Transform.Scale;
        var bounce = TweenUI.Scale(node, time).To(scale.X * rest.X, scale.Y * rest.Y).PingPong
            .OnFinal(() =>
            {
                node.Alive()?.Transform.Scale = rest;
                interrupted?.Unpause();
            })
            .OnComplete(() => InvokeRelations("Complete"));
        Run(bounce, node, AnyBounce, BounceTag);
    }
}
