using Metagame.Audio;
using Quarn.Core.Asyncs;
using Zuraverov.Tutorials.Finger;
using Zuraverov.Tutorials.Finger.States;

namespace MiniGames.Games.MyMiniGame;

/// <summary>Deals the cards of a round and sees which two are alike.</summary>
public sealed class MyMiniGameController : Component
{
    private readonly List<MyMiniGameCard> _cards = [];

    [FromScene] private MyMiniGameCardsLayout cardsLayout;
    [FromScene] private MyMiniGameCardPool cardsPool;
    [FromScene] private Character _porter;

    /// <summary>What to do. It is said again after every second mistake.</summary>
    [FromScene] private VoiceLine _task;
    [Inject] private VirtualFinger _virtualFinger;
    [Inject] private AudioFxService _audioFx;
    private PromiseCompletionSource _allFound;
    private int _mistakes;

    /// <summary>Those whose pair has not been found yet.</summary>
    public IReadOnlyList<MyMiniGameCard> Cards => _cards;

    /// <summary>Ends with the last pair.</summary>
    public async Promise RunGame(MyMiniGameModel model)
    {
        _allFound = new PromiseCompletionSource();
        SpawnCards(model);
        cardsLayout.Layout(_cards);
        await ShowCards();
        if (model.showTutorial)
            PlayTutorial();
        await _allFound.promise;
    }

    private void SpawnCards(MyMiniGameModel model)
    {
        var images = model.imagesSet.ToList();
        images.Shuffle();
        for (int i = 0; i < model.cardsPairsCount * 2; i++)
        {
            var card = cardsPool.SpawnCard(images[i / 2 % images.Count]);
            card.onFaceSide += CardOnFaceSide;
            card.onRemove += cardsPool.Remove;
            _cards.Add(card);
        }
        _cards.Shuffle();
    }

    private async Promise ShowCards()
    {
        _cards.Shuffle();
        // A quick child opens the first before the last has come.
        foreach (var card in _cards.ToList())
            await card.Show();
    }

    private void CardOnFaceSide(MyMiniGameCard card)
    {
        var faced = _cards.Where(it => it.isFaceSide).Take(2).ToList();
        if (faced is not [var first, var second])
            return;
        if (first.cardImage == second.cardImage)
        {
            _audioFx.PlaySuccess();
            _porter.HopAsync().Forget();
            Remove(first);
            Remove(second);
        }
        else
        {
            _audioFx.PlayFail();
            _porter.RefuseAsync().Forget();
            if (++_mistakes % 2 == 0)
                _task.Say();
            first.Refuse();
            second.Refuse();
        }
    }

    private void Remove(MyMiniGameCard card)
    {
        _cards.Remove(card);
        card.Remove();
        if (_cards.Count == 0)
            _allFound.SetResult();
    }

    private void PlayTutorial()
    {
        foreach (var card in _cards)
            card.onFaceSide += FirstCardOnFaceSide;
        PointAt(_cards.Find(card => !card.isFaceSide));
    }

    private void FirstCardOnFaceSide(MyMiniGameCard sender)
    {
        _virtualFinger.Terminate();
        PointAt(_cards.Find(card => card != sender && !card.isFaceSide && card.cardImage == sender.cardImage));
    }

    private void PointAt(MyMiniGameCard? card)
    {
        if (card != null)
            _virtualFinger.WaitTap(new TapArgs(card.Object, -1));
    }
}
