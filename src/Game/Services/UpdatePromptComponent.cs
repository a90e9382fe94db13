/*
 * Gives AppComponent a type of its own and adds no behaviour.
 */
namespace Game;

public sealed class UpdatePromptComponent(string gameName, string gameObjectName) : AppComponent(gameName, gameObjectName);
