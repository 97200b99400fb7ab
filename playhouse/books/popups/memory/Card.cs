using Playhouse.Gameplay;

namespace Playhouse.Books;

/// <summary>A card of a <see cref="MatchGame"/>. It is lifted a little, and turns about its upright middle.</summary>
public sealed class Card : MeshImage, IPointerClick
{
    /// <summary>The number of upright strips in its mesh, so that the picture narrows evenly as it turns.</summary>
    private const int Strips = 16;

    private const float Lift = 0.05f;
    private const float LiftSeconds = 0.1f;
    private const float QuarterSeconds = 0.12f;

    internal MatchGame matchGame = null!;

    /// <summary>Two with the same number are a pair.</summary>
    internal int cardIndex;

    internal bool winning;
    internal Texture? backImage;
    internal Texture? frontImage;
    internal SoundClip? audio1;
    internal SoundClip? audio2;
    internal SoundClip? matchAudio;

    internal bool animationPlaying;

    /// <summary>The side to which it was turned last.</summary>
    internal bool frontSide;

    /// <summary>The side that is seen now.</summary>
    internal bool showFrontImage;

    /// <summary>In degrees.</summary>
    public float Rotation
    {
        get;
        set
        {
            field = value;
            Bend();
        }
    }

    /// <summary>How much nearer it is while it turns.</summary>
    public float Distance
    {
        get;
        set
        {
            field = value;
            Bend();
        }
    }

    /// <summary>Where a hand points that mustn't hide its picture.</summary>
    internal Vector3 LowerMiddle => Rect.ToWorld((0, Rect.Size.Y * -0.25f, 0));

    public bool IsFrontSide() => frontSide;

    public void OnPointerClick(PointerEvent pointer)
    {
        if (matchGame.interactable && !animationPlaying)
            matchGame.FlipCard(this);
    }

    /// <summary>Does nothing, and calls nobody, while it turns and when that side is up already.</summary>
    public void FlipTo(bool front, Action? onComplete = null)
    {
        if (animationPlaying || frontSide == front)
            return;
        frontSide = front;
        animationPlaying = true;
        Transform.MoveToFront();
        var edge = Rotation % 180 + 90;
        TweenUI.Value(LiftSeconds).From(Distance).To(Lift).OnUpdate(SetDistance).Ease(TweenUI.EaseType.easeOutQuad)
            .OnComplete(() => Turn(to: edge, ShowOther)).Start(this);

        void ShowOther()
        {
            showFrontImage = front;
            Texture = front ? frontImage : backImage;
            Turn(to: edge + 90, Land);
        }

        void Land()
        {
            Rotation %= 360;
            TweenUI.Value(LiftSeconds).From(Distance).To(0).OnUpdate(SetDistance).Ease(TweenUI.EaseType.easeInQuad)
                .OnComplete(End).Start(this);
        }

        void End()
        {
            animationPlaying = false;
            onComplete?.Invoke();
        }
    }

    /// <summary>Lets the card hop, as it has found its partner.</summary>
    public void Cheer() =>
        TweenUI.Value(LiftSeconds).From(0).To(2 * Lift).OnUpdate(SetDistance).PingPong.Start(this);

    protected override void OnWake()
    {
        Texture = backImage;
        Mesh = new Mesh();
        for (var i = 0; i <= Strips; i++)
        {
            var lower = Mesh.Add(default);
            Mesh.Add(default);
            if (i > 0)
                Mesh.AddQuad(lower - 2, lower - 1, lower + 1, lower);
        }
        Bend();
    }

    protected override void OnDisable() => TweenUI.Stop(this);

    private void Turn(float to, Action onComplete) =>
        TweenUI.Value(QuarterSeconds).From(Rotation).To(to).OnUpdate(value => Rotation = value).OnComplete(onComplete).Start(this);

    private void SetDistance(float value) => Distance = value;

    /// <summary>
    /// The side that comes nearer is seen larger. Turned over, the picture would be mirrored if it weren't laid on the other way.
    /// </summary>
    private void Bend()
    {
        if (Mesh == null)
            return;
        var shape = Rect.Shape;
        var vertices = Mesh.Vertices;
        var (sin, cos) = MathF.SinCos(Rotation * Calc.ToRadians);
        for (var i = 0; i < vertices.Length; i++)
        {
            var share = new Vector2(i / 2 / (float)Strips, i % 2);
            var (x, y) = shape.PointAt(share);
            var size = Distance + 1 - x * sin / 1000;
            vertices[i] = new MeshVertex((x * cos * size, y * size), (cos < 0 ? 1 - share.X : share.X, share.Y));
        }
    }
}
