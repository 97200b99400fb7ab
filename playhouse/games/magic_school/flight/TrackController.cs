using Playhouse.Core;

namespace Playhouse.Games.MagicSchool;

/// <summary>
/// The way that the raccoon flies: a row of pieces in another order each time, which passes from right to left and begins anew at its
/// end. It stands at the world's origin.
/// </summary>
/// <remarks>
/// A piece goes to the front when it is a whole length behind the camera, and just then the next one's middle passes the middle of the
/// picture. All food and all obstacles come back in that moment. So whatever is on a piece has to lie to the right of its middle,
/// farther than the raccoon may fly: then nothing that it has just caught comes back before its eyes.
/// </remarks>
public sealed class TrackController : AcceleratingObject
{
    /// <summary>Where the middle of the first piece is as the flight begins.</summary>
    internal float _startPositionX;

    /// <summary>From the middle of one piece to that of the next: two to five seconds.</summary>
    internal float _trackPieceLength;

    /// <summary>
    /// From the camera to the middle of a piece that is seen. The same as <see cref="_trackPieceLength"/>, or there are gaps.
    /// </summary>
    internal float _distanceToEnable;

    /// <summary>Each has a <see cref="TrackPiece"/>.</summary>
    internal SceneObject[] _trackPieces = [];

    /// <summary>In the order in which they come.</summary>
    private TrackPiece[] _trackPiecesPool = [];
    private Transform _cameraTransform = null!;

    protected override void OnStart()
    {
        base.OnStart();
        _cameraTransform = MSMainCamera.instance!.cameraTransform;
        GenerateRandomizedTrack();
    }

    /// <summary>It stands until the raccoon is there, and once it has enough.</summary>
    public override void SetInitialSpeed() => SetSpeedTo(0, _duration, isForced: false);

    public void InitTrack() => GenerateRandomizedTrack();

    public void MoveTrack()
    {
        StopCoroutines(MovingTrack);
        StartCoroutine(MovingTrack());
    }

    public void GenerateRandomizedTrack()
    {
        var order = new Queue<int>(Enumerable.Range(0, _trackPieces.Length).ToArray().Shuffle());
        _trackPiecesPool = [.. _trackPieces.Select((_, place) => CreateTrackPiece(order, _startPositionX + place * _trackPieceLength))];
    }

    public TrackPiece CreateTrackPiece(Queue<int> order, float nextTrackPosition)
    {
        var piece = _trackPieces[order.Dequeue()];
        piece.SetParent(SceneObject);
        piece.Transform.LocalPosition = (nextTrackPosition, 0);
        var objects = piece.Get<TrackPiece>()!;
        objects.CreateIndexOrders();
        return objects;
    }

    public IEnumerator<Wait> MovingTrack()
    {
        while (true)
        {
            foreach (var piece in _trackPiecesPool)
            {
                ToggleTrackPiece(piece);
                MoveTrackPiece(piece.Transform);
            }
            yield return Wait.EndOfFrame;
        }
    }

    /// <summary>A piece gets new things to show as it goes out of sight.</summary>
    public void ToggleTrackPiece(TrackPiece piece)
    {
        var isNear = MathF.Abs(_cameraTransform.Position.X - piece.centerPoint.Position.X) < _distanceToEnable;
        if (!isNear && piece.SceneObject.Active)
            piece.DisableObjects();
        if (!piece.hasEnabledEntertainment || (isNear && !piece.SceneObject.Active))
            piece.EnableRandomObjects();
        piece.SceneObject.Active = isNear;
    }

    public void MoveTrackPiece(Transform piece)
    {
        if (_cameraTransform.Position.X - piece.Position.X > _distanceToEnable)
            ReplaceTrackPiece(piece);
        Scroll(piece);
    }

    public void ReplaceTrackPiece(Transform piece)
    {
        piece.Position = piece.Position.WithX(_trackPieceLength * (_trackPiecesPool.Length - 1));
        _flightEvents.ReplaceTrackPiece.Raise();
    }

    protected override void Subscribe()
    {
        base.Subscribe();
        _flightEvents.ResetGame.Add(InitTrack);
        _flightEvents.GameInitialized.Add(MoveTrack);
    }

    protected override void Unsubscribe()
    {
        base.Unsubscribe();
        _flightEvents.ResetGame.Remove(InitTrack);
        _flightEvents.GameInitialized.Remove(MoveTrack);
    }
}
