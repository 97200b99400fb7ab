/*
 * Tells which platform the objects of a TargetPlatform belong to.
 */
namespace Playhouse.Core;

public enum BuildPlatform
{
    Android = 0,
    Ios = 1,
}
