using Playhouse.Gameplay;

namespace Playhouse.Games.ColoringByTask;

/// <summary>Brings the picture of a task, writes the values on its zones, and tells which zone is tapped.</summary>
internal sealed class ColoringVisualizationProvider : Component, IVisualizationProvider
{
    internal Transform _pictureParent = null!;

    /// <summary>Gets to know how many zones there are to paint.</summary>
    internal RepeatableSequencedPurposeOrderModifier _repeatableSequencedPurpose = null!;

    /// <summary>Raised when the picture is there, its zones still without their values.</summary>
    internal readonly SceneEvent<ColoringGameplayData> _instantiatedPicture = new();

    /// <summary>Raised when the picture can be played.</summary>
    internal readonly SceneEvent<IColoringZonesContainer> _initialized = new();

    /// <summary>Raised right after <see cref="_initialized"/>.</summary>
    internal readonly SceneEvent<ColoringGameplayData> _distributeColoringGameplayData = new();

    /// <summary>Raised with the id of the zone's object.</summary>
    internal readonly SceneEvent<int> _answerSelected = new();

    /// <summary>Raised when the picture didn't load, or has no zones. The log tells which.</summary>
    internal readonly SceneEvent<ColoringGameplayData> _pictureFailed = new();

    private readonly List<TemplateInstance> _pictures = [];
    private readonly Dictionary<int, SceneObject> _spawnedObjects = [];
    private readonly Dictionary<int, IdentifiersData> _idPair = [];

    protected override void OnDestroy() => Dispose();

    /// <summary>
    /// Brings the picture in a later frame, in place of one that is still on its way. Those that are there stay until
    /// <see cref="Dispose"/>.
    /// </summary>
    public void InitialProvider(BaseGameplayData data)
    {
        if (data.GetVisualizationData<ColoringGameplayData>() is { } picture)
            Bring(picture).Forget();
    }

    public SceneObject GetByObjectIdentifier(int id) => _spawnedObjects[id];

    public int[] GetIdentifiersByVisualId(int id) => _idPair[id].SelectedIdentifiers;

    /// <summary>Takes the picture away, also one that is still on its way.</summary>
    public void Dispose()
    {
        foreach (var picture in _pictures)
            picture.Release();
        _pictures.Clear();
        _spawnedObjects.Clear();
        _idPair.Clear();
    }

    private async Task Bring(ColoringGameplayData data)
    {
        if (_pictures is [.., { Done: false } late])
            late.Release();
        var picture = Templates.Request(data.MainPictureAsset, _pictureParent.SceneObject, asker: this);
        _pictures.Add(picture);
        await picture;
        if (!picture.Valid)
            return;

        if (picture.Result?.Get<ColoringZonesContainer>() is not { ColoringZones.Count: > 0 } container)
        {
            Log.Error($"Picture \"{picture.Key}\" can't be painted: it {(picture.Succeeded ? "has no zones" : "didn't load")}");
            picture.Release();
            _pictureFailed.Raise(data);
            return;
        }

        _instantiatedPicture.Raise(data);
        container.SetValue(data);
        foreach (var zone in container.ColoringZones)
            Register(zone);
        _repeatableSequencedPurpose.SetRepeatCount(container.ColoringZones.Count - 1);
        _initialized.Raise(container);
        _distributeColoringGameplayData.Raise(data);
    }

    private void Register(IColoringZone zone)
    {
        var touched = zone.ZoneTransform.SceneObject;
        var id = touched.StableId;
        _spawnedObjects[id] = touched;
        _idPair[id] = zone.ZoneIdentifier;
        touched.Require<IActionInvoker>($"a {nameof(TaskActionInvoker)}").ActionComplete += () => Select(id);
    }

    private void Select(int id)
    {
        // A picture that was taken away can still be touched in the same frame.
        if (_spawnedObjects.ContainsKey(id))
            _answerSelected.Raise(id);
    }
}
