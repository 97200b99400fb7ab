using Playhouse.Gameplay;

namespace Playhouse.Games.Planes;

/// <summary>Offers the parts of a rocket, one category after the other.</summary>
public sealed class SpawnController : SoleComponent<SpawnController>
{
    internal RocketConstructorBehaviour _game = null!;

    /// <summary>What is below it has been built in, and is neither hidden nor shown.</summary>
    internal SceneObject mainRocket = null!;

    /// <summary>Where the parts of a category stand.</summary>
    internal Transform[] positions = [];
    internal SceneObject[] jets = [];
    internal SceneObject[] bases = [];
    internal SceneObject[] wings = [];
    internal SceneObject[] antenns = [];

    /// <summary>Nothing else can be taken while a part is on its way.</summary>
    internal readonly SceneEvent disableColliders = new();
    internal readonly SceneEvent enableColliders = new();

    private float _scaleDuration;

    /// <summary>From the bottom up.</summary>
    public enum PartType
    {
        Jet = 0,
        Base = 1,
        Wing = 2,
        Antenna = 3,
        All = 4,
    }

    /// <summary>The category on offer; <see cref="PartType.All"/> once none is left.</summary>
    public int CurrentArrayIndex { get; private set; }

    protected override void OnWake() => Publish();

    // After all parts have woken: they hear of a game first, and are ready when they are shown.
    protected override void OnStart()
    {
        _game.rocketGameStarted.Add(GameStarted);
        _game.rocketGameReset.Add(ResetSpawn);
        _scaleDuration = _game.ScaleSpeed;
        ChangeArrayState((int)PartType.All, 0, _scaleDuration);
        foreach (var category in (ReadOnlySpan<SceneObject[]>)[jets, bases, wings, antenns])
            MoveArrayToPositions(category);
    }

    public void GameStarted() => SetArrayState(jets, 1, _scaleDuration);

    public void ResetSpawn() => CurrentArrayIndex = 0;

    /// <param name="which">A <see cref="PartType"/>.</param>
    public void ChangeArrayState(int which, float endScale, float duration)
    {
        if (which == (int)PartType.All)
            for (var i = 0; i < which; i++)
                ChangeArrayState(i, endScale, duration);
        else if (CategoryOf(which) is { } category)
            SetArrayState(category, endScale, duration);
    }

    public void SetArrayState(SceneObject[] array, float endScale, float duration)
    {
        foreach (var part in array)
        {
            if (part.Parent == mainRocket)
                continue;
            part.Get<RocketParts>()!.ScaleTo(endScale, duration);
            part.Active = endScale >= 0.1f;
        }
    }

    public void MoveArrayToPositions(SceneObject[] array)
    {
        for (var i = 0; i < array.Length; i++)
            array[i].Transform.Position = positions[i].Position + (Vector3)array[i].Get<RocketParts>()!._standsBeside;
    }

    /// <summary>Offers the next category, or the one before when a part has come back.</summary>
    public void ShowParts(bool movedToRocket)
    {
        ChangeArrayState(CurrentArrayIndex, 0, _scaleDuration);
        CurrentArrayIndex += movedToRocket ? 1 : -1;
        if (CurrentArrayIndex <= (int)PartType.Antenna)
            ChangeArrayState(CurrentArrayIndex, 1, _scaleDuration);
    }

    /// <summary>The parts of a <see cref="PartType"/>. Null for a number that is none.</summary>
    internal SceneObject[]? CategoryOf(int type) => (PartType)type switch
    {
        PartType.Jet => jets,
        PartType.Base => bases,
        PartType.Wing => wings,
        PartType.Antenna => antenns,
        _ => null,
    };
}
