using Game;

namespace Quizmoor;

/// <summary>A popup on the way through a quiz. It waits on the stage when the player is in the store.</summary>
public abstract class QuizPopup : Popup
{
    public override IWindowFamily? Family => WindowManager.Instance;
}
