/*
 * Sets a scaling going; BounceScaler starts its sequence anew at each call.
 */
namespace Playhouse.Gameplay;

public interface IScalingBehaviour
{
    void SetScale();
}
