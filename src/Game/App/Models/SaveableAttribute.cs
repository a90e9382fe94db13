/*
 * A marker without data, allowed on any kind of target.
 */
namespace Game;

public sealed class SaveableAttribute : Attribute;
