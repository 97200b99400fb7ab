using Playhouse.Gameplay;
using Playhouse.Services;

namespace Playhouse.Games.Cars;

/// <summary>
/// Lays a road of shuffled pieces, with the finish and the background of the place that the child chose, and keeps only what is
/// near the car switched on. It stands at the world's origin.
/// </summary>
public sealed partial class TracksGenerator : SoleComponent<TracksGenerator>
{
    internal SceneObject startTrackPiece = null!;

    /// <summary>Where the first piece behind the start begins.</summary>
    internal Transform firstTrackBeginPoint = null!;
    internal Transform firstBackgroundBeginPoint = null!;
    internal int onSceneTrackPiecesCount;

    /// <summary>The length of a piece.</summary>
    internal float deltaTrackDistance;
    internal bool initializeOnStart;

    /// <summary>The sky, whose material has the shader "Gradient".</summary>
    internal SpriteRenderer backgroundSky = null!;

    /// <summary>The pieces to choose from, with a <see cref="TrackPiece"/> each. Only those that are laid are ever made.</summary>
    internal Template[] trackPiceses = [];

    /// <summary>Null takes the one of the place that the child has chosen.</summary>
    internal SceneObject? _finishTrackPiece;

    /// <inheritdoc cref="_finishTrackPiece"/>
    internal SceneObject? _backgroundPiece;

    private PieceRow? _road;
    private PieceRow? _background;
    private Transform? _carTransform;
    private float _beginPosCar;
    private float _lastPieceX;

    /// <summary>How far the car has come.</summary>
    public float currentCarPos => (_carTransform.Alive()?.Position.X ?? 0) + MathF.Abs(_beginPosCar);

    /// <summary>The road is laid, and the car may go.</summary>
    public bool IsReady => _road != null;

    protected override void OnWake() => Publish();

    protected override void OnStart()
    {
        if (initializeOnStart)
            Initialize();
        AppTrackQ7.Current?.SendEventVehicle(ConstantsAnalyticsQ7.VehiclesSceneOpen, "Road");
    }

    protected override void OnFrame()
    {
        if (!IsReady || _carTransform.Alive() is not { } car)
            return;
        _road!.Follow(car.Position.X);
        _background!.Follow(car.Position.X);
        if (car.Position.X >= _lastPieceX)
            _finishTrackPiece!.Active = true;
    }

    /// <summary>Builds behind the loading screen, which goes when all is ready.</summary>
    public void Initialize(Action? onComplete = null) => StartCoroutine(Build(onComplete));
}
