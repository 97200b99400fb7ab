using Playhouse.Games.Garage;
using UserPreferences = Playhouse.Shell.UserPreferences;

namespace Playhouse.Games.Boats;

/// <summary>The boathouse of a port: its door opens, the boat sails out, and the child takes over.</summary>
public sealed class BoatsGarrage : Component
{
    internal readonly SceneEvent _onOpen = new();

    /// <summary>Where the boat waits for the child.</summary>
    internal Transform _boatRunPosition = null!;

    /// <summary>Opens and closes the door by the states "Garage_Open" and "Garage_Close".</summary>
    internal Animator _garageDoor = null!;

    /// <summary>Keeps the boat from sailing back.</summary>
    internal SceneObject _wall = null!;
    internal SoundClip? _doorOpens;
    internal SoundClip? _doorCloses;

    /// <summary>The middle of the picture until the boat sails out.</summary>
    internal Vector3 _view;

    private const string _garageOpen = "Garage_Open";
    private const string _garageClose = "Garage_Close";
    private const float OpenDelay = 0.5f;
    private const float DoorSeconds = 1;

    protected override void OnStart()
    {
        Touches.MultiTouch = true;
        _wall.Active = true;
        LinkPositionCamera.Instance?.SetTarget(_view);
        Delay(InitializeBoatFromGarrage, OpenDelay);
    }

    public void InitializeBoatFromGarrage()
    {
        _onOpen.Raise();
        UserPreferences.Instance.onMove = false;
        if (BoatData.instance is not { } boatData)
            return;
        boatData.SetBoatActive();
        boatData.BoatInit();
        if (boatData.CurrentBoatDrag is { } boat)
        {
            boat.isTouchable = false;
            boat.drop.ClearStack();
            StartCoroutine(Select(boat));
        }
        BoatsManager.instance?.isBoatInitialized = true;
    }

    public IEnumerator<Wait> Select(BoatDrag boat)
    {
        _garageDoor.Play(_garageOpen);
        SoundsPlayer.instance?.PlaySoundOneShot(_doorOpens);
        yield return Wait.Seconds(DoorSeconds);
        boat.ResetFrequency();
        boat.boatRunPositionX = _boatRunPosition.Position.X;
        boat.Run(boat.boatRunPositionX, boat.yPosition, () => HandOver(boat));
        _garageDoor.Play(_garageClose);
        SoundsPlayer.instance?.PlaySoundOneShot(_doorCloses);
        boat.sortingGroup.Order = ConstantsBoat.onSceneOrder;
        LinkPositionCamera.Instance?.xLimitation = true;
    }

    private static void HandOver(BoatDrag boat)
    {
        Hero.instance?.canChangeActivityState = true;
        StartButtonBoats.CallOnShowAction();
        StalkingEyes.StartStalking();
        BoatData.instance?.OnScenePositionY = boat.yPosition;
    }
}
