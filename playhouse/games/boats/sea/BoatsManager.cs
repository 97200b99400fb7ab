using Playhouse.Gameplay;
using SceneTransition = Playhouse.Shell.SceneTransition;

namespace Playhouse.Games.Boats;

/// <summary>Builds the chosen port twice: where the boat sails out, and at the end of the way.</summary>
public sealed class BoatsManager : SoleComponent<BoatsManager>
{
    internal PortData[] _portDatas = [];

    /// <summary>The x of the finish port.</summary>
    internal float _finishPortDistance = 1000;

    private const float FinishDelay = 0.01f;

    private SceneObject? _finish;

    /// <summary>The name that the start port was made with: its template's, followed by "(copy)".</summary>
    public string CurrentPort { get; private set; } = "";

    /// <summary>The name of the port's template: one of <see cref="ConstantsBoat.Ports"/>.</summary>
    public string PortName => CurrentPort.Replace("(copy)", "");

    /// <summary>The boat is on the water.</summary>
    public bool isBoatInitialized { get; set; }

    public Transform? viewer => Camera.Main?.Transform;

    /// <summary>The x of the camera, or 0 without one.</summary>
    public static float ViewerX => instance?.viewer?.Position.X ?? 0;

    protected override void OnWake()
    {
        Publish();
        ListenUntilDestroyed(SceneTransition.OnBoatsLoaded, Init);
    }

    /// <summary>Closes the island that is open, if there is one.</summary>
    public void CloseIsland() => Island.CloseIsland();

    public void Init()
    {
        SceneTransition.OnBoatsLoaded.Remove(Init);
        CreateStart(GetPortIndex());
    }

    public int GetPortIndex() => Math.Max(0, Array.FindIndex(_portDatas, port => port.IslandType == BoatData.instance?.IslandType));

    public void CreateStart(int portIndex)
    {
        var template = _portDatas[portIndex].portTemplate;
        var port = template.Make(Vector3.Zero);
        CurrentPort = port.Name;
        port.Name = template.Name + "_start";
        this.Timeout(FinishDelay, () => CreateFinish(portIndex));
    }

    /// <summary>Builds the port where the trip ends: as the one where it began, but in the evening, and without its boathouse.</summary>
    public void CreateFinish(int index)
    {
        _finish.Alive()?.Destroy();
        _finish = _portDatas[index].portTemplate.Make((_finishPortDistance, 0, 0));
        _finish.Name += ConstantsBoat.finishPort_postfix;
        _finish.GetBelow<BoatsGarrage>()?.SceneObject.Active = false;
        _finish.Get<NightMode>()?.Switch();
    }
}
