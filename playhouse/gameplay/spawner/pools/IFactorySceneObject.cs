/*
 * Makes an object from a template; a nullable T allows for none.
 */
namespace Playhouse.Gameplay;

public interface IFactorySceneObject<out T> : IFactory<T, Template>;
