namespace Playhouse.Games.Cars;

// By himself, and how a tap speeds him up.
public sealed partial class SantaController
{
    private const float OutOfSight = 110;
    private const float ClimbsAfter = 200;

    // The share of what he lacks of the wanted speed that he makes up in a second.
    private const float Haste = 4;

    // Units a second, and how many more with each second.
    private static readonly Vector3 _leap = (10, 2);
    private static readonly Vector3 _homeward = (24, 18);

    /// <summary>How fast he flew last, in units a second.</summary>
    private float _pace;

    private float _multiplier = 1;
    private float _minSpeed;
    private float yPos;
    private bool _isPlayOnTap;
    private bool _accelerate;

    /// <summary>How far he has come.</summary>
    private float Way => MathF.Abs(MathF.Abs(Transform.Position.X) - startXPos);

    /// <summary>Dashes on or laughs, as chance will have it. Until that is over, he answers nothing else.</summary>
    public void PlayRandomAnim()
    {
        if (_isPlayOnTap)
            return;
        _isPlayOnTap = true;
        var answer = Chance.Range(0, 2);
        _santaAnimator.Set(Id, answer);
        _santaAnimator.Set(Tap);
        if (answer == 0)
            MoveOnTapFast();
    }

    public void MoveOnTapFast() => (_accelerate, _multiplier) = (true, 1);

    /// <summary>Called by his clips: he is no longer faster than usual.</summary>
    public void Slow() => _accelerate = false;

    /// <inheritdoc cref="Slow"/>
    public void DisablePlay() => _isPlayOnTap = false;

    /// <summary>He overtakes the car, or leaves it where it stands, and climbs out of the picture ahead of it.</summary>
    private IEnumerator<Wait> FlyHome()
    {
        var velocity = new Vector3(_pace, 0);
        var wanted = _leap;
        wanted.X += MathF.Max(0, Car?.rb2d.Velocity.X ?? 0);
        // Until then the picture tells the height at which he starts.
        yield return Wait.NextStep;
        LeavePicture();
        while (Transform.Position.Y <= OutOfSight)
        {
            wanted += _homeward * Clock.FrameTime;
            velocity = Calc.Lerp(velocity, wanted, Haste * Clock.FrameTime);
            Transform.Position += velocity * Clock.FrameTime;
            yield return Wait.NextStep;
        }
        SceneObject.Destroy();
    }

    private IEnumerator<Wait> MoveSanta()
    {
        while (Transform.Position.Y <= OutOfSight)
        {
            // He isn't left behind.
            if (Car is { } car && car.Transform.Position.X > Transform.Position.X)
            {
                StartCoroutine(FlyHome());
                yield break;
            }
            if (_isPlayOnTap)
                _multiplier = _accelerate
                    ? Calc.Lerp(_multiplier, maxSpeed, Clock.FrameTime)
                    : Calc.Lerp(_multiplier, _minSpeed - 1, 2 * Clock.FrameTime);
            _pace = speed * _multiplier;
            Transform.Position += new Vector3(_pace, yPos) * Clock.FrameTime;
            if (Way > ClimbsAfter)
            {
                LeavePicture();
                yPos = _pace * 2;
            }
            yield return Wait.NextStep;
        }
        SceneObject.Destroy();
    }

    /// <summary>From now on he flies as high as he likes.</summary>
    private void LeavePicture() => Get<CameraHeightFollower>()?.Enabled = false;
}
