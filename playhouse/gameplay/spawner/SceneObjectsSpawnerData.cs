/*
 * Fixes the spawned type to templates, from which pools make their copies.
 */
namespace Playhouse.Gameplay;

public class SceneObjectsSpawnerData : BaseSpawnerData<Template>;
