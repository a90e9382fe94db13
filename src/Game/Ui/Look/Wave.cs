namespace Game;

/// <summary>Lets its object's children hop one after the other, every few seconds.</summary>
public sealed class Wave : Component
{
    const float Pause = 5, Between = 0.07f, Height = 34, Seconds = 0.42f;

    protected override void OnStarted() =>
        this.PlayNowAndThen(Pause, () =>
        {
            var wave = new Sequence();
            for (var i = 0; i < Object.Children.Count; i++)
                wave.Insert(i * Between, Object.Children[i].Jump(Height, Seconds).Ease(Ease.InOutSine));
            return wave;
        });
}
