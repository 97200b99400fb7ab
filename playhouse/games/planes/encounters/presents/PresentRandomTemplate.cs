namespace Playhouse.Games.Planes;

/// <summary>Shows one of several things as what is in a present, at the top of the picture.</summary>
public sealed class PresentRandomTemplate : Component
{
    /// <summary>The things to choose from, below its own object, each with a <see cref="PresentEdibility"/>.</summary>
    internal SceneObject[] _presentTemplates = [];
    internal SceneObject? _shine;

    /// <summary>Makes the pilot laugh at the wrapping, as long as there is something in it.</summary>
    internal HeroObjectAnimation? _laugh;

    /// <summary>How high it stands, as a share of the way from the picture's middle to its upper edge.</summary>
    private const float LocalPositionY = 0.66f;

    /// <summary>How far ahead of the plane it stands, in units, so that it has a way to the pilot.</summary>
    private const float Ahead = 1.6f;

    private const float WayHeight = 1;
    private const float WaySeconds = 0.6f;

    private SceneObject? _selectedPresent;
    private Transform? _cameraTransform;
    private bool _appeared;

    protected override void OnWake() => Get<PresentContent>()?._returned.Add(PutAway);

    /// <summary>Shows another thing than the last time.</summary>
    public void SelectRandomPresent()
    {
        if (_appeared)
            return;
        _appeared = true;
        SetHeroLaughAnimation(false);
        _selectedPresent = Chance.Pick([.. _presentTemplates.Where(present => present != _selectedPresent)]);
        _selectedPresent.Active = true;
        Get<PresentEdibility>()?.IsEdible = _selectedPresent.Get<PresentEdibility>()!.IsEdible;
        _shine?.Active = true;
        // One at a time stands there.
        PlaneCamera.instance?.SceneObject.GetBelow<PresentContent>()?.GivePresent();
        SetStaticTopPosition();
    }

    /// <summary>Moves it along with the camera, so that it stays in the picture however fast the plane is.</summary>
    public void SetStaticTopPosition()
    {
        _cameraTransform ??= PlaneCamera.instance?.Transform;
        if (_cameraTransform == null)
            return;
        Transform.SetParent(_cameraTransform);
        var depth = -_cameraTransform.Position.Z;
        var top = MathF.Tan(_cameraTransform.Get<Camera>()!.FieldOfView / 2 / Calc.ToDegrees) * depth;
        var ahead = Ahead * (PlaneData.instance?.currentPlaneBehaviour?.GetPlaneDirection() ?? 0);
        Transform.JumpLocalTo((ahead, top * LocalPositionY, depth), WayHeight, count: 1, WaySeconds);
    }

    /// <summary>Sets whether the pilot laughs when he flies into the wrapping.</summary>
    public void SetHeroLaughAnimation(bool value) => _laugh?.Enabled = value;

    private void PutAway()
    {
        SetHeroLaughAnimation(true);
        _shine?.Active = false;
        _selectedPresent?.Active = false;
        _appeared = false;
    }
}
