using Playhouse.Gameplay;

namespace Playhouse.Games.ColoringByTask;

/// <summary>Judges each zone that is tapped by the paint that was chosen, and lets the picture and the pots answer.</summary>
internal sealed class PaintingRules
{
    private readonly PictureShow _show;
    private readonly PaintPots _pots;
    private readonly TextHider _values = new() { _duration = 0.3f };
    private readonly ZoneColliderToggle _colliders = new();
    private readonly ColoringActionObserver _answers;

    /// <summary>Id of the zone that was tapped last.</summary>
    private int _tapped;

    public PaintingRules(SceneObject studio, ColoringCollectionHolder pictures, PictureShow show, PaintPots pots)
    {
        (_show, _pots) = (show, pots);
        _answers = new ColoringActionObserver { _freeColoringZones = Zones };
        _answers._paintMissing.Add(ShowPaintsAgain);
        Blink = new HintBlink
        {
            _freeColoringZones = Zones,
            _sequenceData = new SequenceData { _duration = 0.6f, _loopsCount = -1, _loopingType = Loop.BackAndForth },
        };
        Tasks = new ColoringTaskHandler { _taskDataCollection = pictures, _actionsObserver = _answers };
        Tasks.ActionDone += _ => FinishZone();

        var provider = show._provider;
        provider._initialized.Add(ShowZones);
        provider._distributeColoringGameplayData.Add(ShowPaints);
        provider._answerSelected.Add(Answer);
        var reactions = new ColoringProvider { _visualizationProvider = provider };
        var visualization = new SingleTaskVisualizationHandler { _taskHandler = Tasks, _taskActionVisualizerProvider = reactions };
        visualization._initialized.Add(show.Show);
        visualization._taskCompleted.Add(show.Prepare);
        studio.Add("Tasks", Zones, Blink, _values, _colliders, _answers, provider, reactions, visualization, Tasks, new TaskQueueStarter());
    }

    /// <summary>The zones that are still to be painted.</summary>
    public FreeColoringZonesHolder Zones { get; } = new();

    public HintBlink Blink { get; }

    public ColoringTaskHandler Tasks { get; }

    /// <summary>Makes the picture ignore fingers.</summary>
    public void CloseZones() => _colliders.ToggleZoneColliders(false);

    private void ShowZones(IColoringZonesContainer zones)
    {
        Zones.Setup(zones);
        _pots.Closing.Setup(zones);
        _values.SetColoringZone(zones);
        _colliders.SetColoringZone(zones);
        Blink.Setup();
        foreach (var zone in zones.ColoringZones)
            zone.FitValue();
    }

    private void ShowPaints(ColoringGameplayData picture)
    {
        _answers.ForgetPaint();
        _pots.Show(picture);
        _show.Lower();
    }

    private void Answer(int zone)
    {
        _tapped = zone;
        Zones.ZonePressed(zone);
        _pots.Closing.ZonePainted(zone);
        _values.SetColoringZone(zone);
        _answers.CollectIdentifierColoringZone(zone);
        _answers.CheckAction();
    }

    /// <summary>Counts the tapped zone as painted. It leaves the list after the others have looked for it there.</summary>
    private void FinishZone()
    {
        _values.ZonePainted();
        _pots.Closing.ZonePainted();
        Zones.ZonePainted();
        // What is off the list keeps its color.
        Blink.StopBlink();
    }

    /// <summary>Makes the value that was touched hop, and all paints, of which one has it.</summary>
    private void ShowPaintsAgain()
    {
        var value = Zones.GetColoringZoneByInstanceId(_tapped)!.ZoneExerciseText.Transform;
        value.Scale = Vector3.One;
        value.ScaleTo(1.35f, 0.15f).Loops(2, Loop.BackAndForth);
        _pots.Beckon();
    }
}
